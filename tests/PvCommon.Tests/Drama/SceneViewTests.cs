using System.Numerics;
using Pelvane.Drama;
using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;
using Pelvane.Drama.Views.Quarn;
using Quarn;
using static Pelvane.Drama.InstructionFactory;
using Image = Quarn.Image;
using Panel = Pelvane.Drama.ViewModels.Panel;

namespace PvCommon.Tests.Drama;

public sealed class SceneViewTests : IDisposable
{
    private static readonly Instruction Keeper = Sequential(ElementAddition(ElementType.Actor, "keeper"), Size("keeper", 100, 100));

    private Theatre _theatre = null!;

    public void Dispose() => _theatre.Dispose();

    [Fact]
    public void APictureThatComesLateDoesNotReplaceANewerOne()
    {
        _theatre = new Theatre();
        _theatre.Play(Keeper, ActorImage("keeper", "slow face", "slow circle"), BackgroundImage("slow hills"), ActorImage("keeper", "face"), BackgroundImage("sea"));
        _theatre.Loop.Step(60);

        var view = _theatre.Find<SpriteImageView>();
        Assert.Equal(("face", "sea"), (view.Image.Sprite!.Name, ((Image)_theatre.View.BackgroundImage!).Sprite!.Name));
        Assert.False(view.ElementRoot.GetComponent<Mask>()!.Enabled);
    }

    [Fact]
    public void ScaleAndRotationEachKeepTheirOwnCentre()
    {
        _theatre = new Theatre();
        _theatre.Play(Keeper);
        var view = _theatre.Find<SpriteImageView>();
        var turn = new Rotation2D(0, 0, new Degree(180));
        (view.Element!.Scale, view.Element.Rotation) = (new Scale(0, 0, 2, 3), turn);
        turn.Center!.X = 100;

        // Half a turn about the upper right corner puts it right of and above its place; the scale counts from the upper left one.
        var bounds = view.Image.RectTransform.WorldBounds;
        Assert.True(Vector2.Distance(new Vector2(-360 + 200, 640), bounds.Min) < 0.01f, $"{bounds}");
        Assert.True(Vector2.Distance(new Vector2(200, 300), bounds.Size) < 0.01f, $"{bounds}");
    }

    [Fact]
    public void AStateAndItsParametersReachTheViewAndAPortraitThatIsStillLoading()
    {
        var nods = new Dictionary<string, object?>();
        _theatre = new Theatre(view => new PrefabImageView(view) { ElementStateGroups = [AddNodding(view)] });
        _theatre.Templates["slow portrait"] = Template.For("Portrait", () => AddNodding(new QuarnObject("Portrait", RectTransform.Fill())));
        _theatre.Loop.StepUntilDone(_theatre.Play(
            Keeper,
            ActorImage("keeper", "slow portrait"),
            State("keeper", "Nod", new Dictionary<string, object> { ["Depth"] = 4f, ["Unknown"] = 1 }),
            Wait(100),
            State("keeper", "Nod", new Dictionary<string, object> { ["Depth"] = "deep" })));

        Assert.Equal(new Dictionary<string, object?> { ["ImageView"] = 4f, ["Portrait"] = 4f }, nods);
        Assert.IsType<InvalidCastException>(_theatre.Failure);

        AnimatorElementStateGroup AddNodding(QuarnObject owner)
        {
            var clips = owner.AddComponent(new ClipAnimation());
            var animator = owner.AddComponent(new Animator(clips));
            clips.Add("nodding", 1, _ => nods[owner.Name] = animator.GetParameter("Depth"));
            animator.AddTrigger("Nod", "nodding");
            animator.AddParameter("Depth", 1f);
            return owner.AddComponent(new AnimatorElementStateGroup(animator));
        }
    }

    [Fact]
    public void AWindowShowsWhatWasSaidBeforeItCameAndMayLackAText()
    {
        _theatre = new Theatre(createMessageView: static view => new PrefabMessageView(view));
        _theatre.Templates["slow window"] = CreateWindow(static window => new MessageComponent { Text = window.AddComponent(new Text()) });
        _theatre.Templates["frame"] = CreateWindow(static _ => new MessageComponent());
        var play = _theatre.Play(
            ElementAddition(ElementType.Dialog, "line"),
            DialogBackground("line", "slow window", Pelvane.Drama.ViewModels.Color.Red),
            DialogTextAlignment("line", HorizontalAlignment.Right, VerticalAlignment.Bottom),
            DialogMessage("line", "Early"),
            WaitReaction(),
            DialogBackground("line", "frame"),
            DialogMessage("line", "Unseen"));
        _theatre.Loop.Step(60);
        var text = _theatre.Find<Text>();
        Assert.Equal(("Early", Alignment.LowerRight), (text.Content, text.Alignment));

        _theatre.Answer();
        _theatre.Loop.StepUntilDone(play);
        Assert.Equal(("Early", false, null), (text.Content, text.Exists(), _theatre.Failure));
        Assert.Empty(_theatre.Logged);

        static Template CreateWindow(Func<QuarnObject, MessageComponent> create) => Template.For("Window", () =>
        {
            var window = new QuarnObject("Window", RectTransform.Fill());
            return window.AddComponent(create(window));
        });
    }

    [Fact]
    public void OneFactorySkipsAnUnknownElementAndTheOtherRefusesIt()
    {
        _theatre = new Theatre();
        var panel = new Panel { Children = { new Ghost(), new Message { Text = "Hello", HorizontalTextAlignment = (HorizontalAlignment)5 } } };
        _theatre.Player.Scene.Element = panel;
        Assert.Equal(2, _theatre.View.ElementViews.Count);

        panel.Children.RemoveAt(0);
        _theatre.Find<PanelView>().ElementViewFactory = new DynamicElementViewFactory();
        var text = Assert.Single(_theatre.View.Object.GetComponentsInChildren<Text>());
        Assert.Equal(("Hello", Alignment.UpperLeft), (text.Content, text.Alignment));
        Assert.StartsWith("Unknow type.", Assert.Throws<ArgumentException>(() => panel.Children.Add(new Ghost())).Message);
    }

    private sealed class Ghost : Element;
}
