using Pelvane.Drama;
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;
using Pelvane.Drama.Views.Quarn;
using static Pelvane.Drama.InstructionFactory;

namespace PvCommon.Tests.Drama;

public sealed class DramaPlayerTests : IDisposable
{
    private static readonly Instruction Line = ElementAddition(ElementType.Dialog, "line");

    private static readonly Dictionary<string, Instruction> Mistakes = new()
    {
        ["Duration"] = Wait(-2),
        ["offers \"line\" twice"] = WaitReaction(null, new SelectionItem("line"), new SelectionItem("line")),
        ["no Image called \"line\""] = ActorImage("line", "keeper"),
        ["no Panel called \"line\""] = ElementAddition(ElementType.Actor, "keeper", "line"),
        ["no Element called \"ghost\""] = Sequential(ElementAddition((ElementType)7, "ghost"), Order("ghost", 1)),
    };

    private readonly Theatre _theatre = new();

    public static TheoryData<string> Complaints => [.. Mistakes.Keys];

    public void Dispose() => _theatre.Dispose();

    [Theory]
    [MemberData(nameof(Complaints))]
    public void AMistakeEndsThePlayAndIsNamed(string complaint)
    {
        _theatre.Loop.StepUntilDone(_theatre.Play(Line, Mistakes[complaint], Wait(Timeout.Infinite)));

        Assert.Contains(complaint, Assert.IsType<ArgumentException>(_theatre.Failure, exactMatch: false).Message);
    }

    [Fact]
    public void AStepThatNobodyWaitsForMayFail()
    {
        var mistake = Order("ghost", 1);
        _theatre.Loop.StepUntilDone(_theatre.Play(Async(mistake), Parallel(ParallelMode.Any, mistake, Wait(Timeout.Infinite)), Parallel(ParallelMode.Any), Line));

        Assert.Null(_theatre.Failure);
        Assert.Equal(2, _theatre.Logged.Count(static entry => entry.Text.Contains("\"ghost\"")));
    }

    [Fact]
    public void ALineIsShownWholeWhenItsTypingFails()
    {
        var play = _theatre.Play(Line, DialogMessage("line", "Hello", 50));
        var message = _theatre.Find<MessageView>().Element!;
        message.PropertyChanged += (_, _) => Assert.NotEqual("Hel", message.Text);
        _theatre.Loop.StepUntilDone(play);

        Assert.Equal(("Hello", false, null), (message.Text, message.IsTyping, _theatre.Failure));
        Assert.Single(_theatre.Logged);
    }

    [Fact]
    public void TheLoserOfARaceStaysWhereItIsAndTakesNoFurtherStep()
    {
        var steps = new List<Instruction>();
        _theatre.Player.Executing += steps.Add;
        var (move, hide) = (Position("line", 1000, 0, 2000), Visibility("line", false));
        _theatre.Play(Line, Parallel(ParallelMode.Any, Sequential(move, hide), Sequential(Wait(Timeout.Infinite), hide), WaitReaction()), Wait(5000));
        _theatre.Loop.Step(60);
        _theatre.Answer();
        _theatre.Loop.Step(120);

        Assert.InRange(_theatre.Find<MessageView>().Element!.Position.X, 480, 550);
        Assert.Contains(move, steps);
        Assert.DoesNotContain(hide, steps);
        Assert.Equal(Wait(5000), steps[^1]);
    }

    [Fact]
    public void ARaceThatEndsAProcedureGoesOnWhereItBegan()
    {
        var play = _theatre.Play(
        [
            new Procedure("race", Parallel(ParallelMode.Any, LoadProcedure("aside"), LoadProcedure("noise"), WaitReaction())),
            new Procedure("goal", Exit()),
            new Procedure("aside", Wait(Timeout.Infinite)),
            new Procedure("noise", PlaySound("noise")),
            new Procedure("further", Exit()),
        ]);
        _theatre.Loop.Step(5);
        _theatre.Answer();
        _theatre.Loop.StepUntilDone(play);

        Assert.Equal(("goal", null), (_theatre.Player.Scene.Name, _theatre.Failure));
    }

    [Fact]
    public void EveryAnswerIsRememberedAndOnlyOneThatLeadsSomewhereChangesTheWay()
    {
        var choice = WaitReaction(5, new SelectionItemLoadProcedure("go", "away", 1), new SelectionItem("stay", 2), new SelectionItem("ghost", 3));
        var play = _theatre.Play(
        [
            new Procedure("ask", Sequential(Button("go"), Button("stay"), choice, choice, choice, LoadProcedure())),
            new Procedure("here", Exit()),
            new Procedure("away", Exit()),
        ]);
        _theatre.Answer("go");
        _theatre.Answer("stay");
        _theatre.Answer();
        _theatre.Loop.StepUntilDone(play);

        Assert.Equal(("away", null), (_theatre.Player.Scene.Name, _theatre.Failure));
        Assert.Equal([false, true, true, false], new int?[] { null, 1, 2, 3 }.Select(id => _theatre.Memory.IsSelected(5, id)));
        Assert.Equal(2, _theatre.Memory.GetLastSelectedId(5));

        static Instruction Button(string name) => Sequential(ElementAddition(ElementType.Dialog, name), DialogMessage(name, name));
    }

    [Fact]
    public void AProcedureKeepsTheSidesOfTheStageThatItDoesNotName()
    {
        _theatre.Loop.StepUntilDone(_theatre.Play([new Procedure("a", 320, 480, None()), new Procedure("b", 640, null, None()), new Procedure("c", None())]));

        Assert.Equal((640, 480), (_theatre.View.RectTransform.Width, _theatre.View.RectTransform.Height));
    }

    [Fact]
    public void APanelTakesItsElementsAlong()
    {
        var context = new DramaContext(new Pelvane.Drama.Drama(null, []), new Scene());
        var inner = context.AddElement<Panel>(context.AddElement<Panel>("outer"), "inner");
        context.AddElement<Message>(inner, "line");
        Assert.False(context.RemoveElement("line"));
        Assert.Null(context.GetElement<Image>("line"));

        Assert.True(context.RemoveElement("outer"));
        Assert.Null(context.GetElement<Element>("line"));
        Assert.Empty(inner.Children);
    }
}
