using System.Numerics;
using GeneratedCommon.Drama;
using Pelvane.Drama;
using Pelvane.Drama.Generator;
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;
using Pelvane.Drama.Views.Quarn;
using PvCommon.Audio;
using Quarn;
using static Pelvane.Drama.InstructionFactory;
using Color = Pelvane.Drama.ViewModels.Color;

namespace PvCommon.Tests.Drama;

/// <summary>A scene that needs nothing but the library: a keeper in a round frame asks for the way.</summary>
public sealed class SceneInCodeTests : IDisposable
{
    private const int Crossroads = 7;
    private const int West = 1;
    private const int East = 2;

    private readonly Lips _lips = new();
    private readonly Theatre _theatre;

    public SceneInCodeTests() => _theatre = new Theatre(view =>
    {
        view.AddComponent(_lips);
        return new SpriteImageView(view);
    });

    public void Dispose() => _theatre.Dispose();

    [Fact]
    public void ItPlaysFromItsFirstPictureToTheRememberedAnswer()
    {
        var play = _theatre.Play(Write());
        var (keeper, window) = (_theatre.Find<SpriteImageView>(), _theatre.Find<ImmediateMessageView>());

        // The keeper has turned a quarter about the lower left corner, which stays at (100, 500) of the stage.
        _theatre.Loop.Step(2);
        Assert.Equal("greeting", _theatre.View.NameText!.Content);
        Assert.Equal(("keeper", "circle"), (keeper.Image.Sprite!.Name, keeper.ElementRoot.GetComponent<Mask>()!.Shape!.Name));
        var bounds = keeper.Image.RectTransform.WorldBounds;
        Assert.True(Vector2.Distance(new Vector2(100 - 300 - 360, 640 - 500), bounds.Min) < 0.01f, $"{bounds}");
        Assert.True(Vector2.Distance(new Vector2(300, 200), bounds.Size) < 0.01f, $"{bounds}");
        var list = new DrawList();
        _theatre.Loop.Draw(list);
        Assert.Equal(
            [("circle", true), ("keeper", false)],
            list.Batches.ToArray().Where(static batch => batch.Stencil != default).Select(static batch => (batch.Texture!.Name, batch.Stencil.IsShape)));

        // Nobody taps, so the short wait wins the race and takes the voice along.
        Assert.StartsWith("hello", _theatre.Speaker.Audible);
        Assert.Equal("hello", _lips.Voice!.PlayList.Tracks.Single().Name);
        _theatre.Loop.StepUntil(() => window.Text.Content == "Which way?", seconds: 1);
        _theatre.Loop.Step(5);
        Assert.StartsWith("question", _theatre.Speaker.Audible);
        Assert.Equal(1, _theatre.Speaker.Count);

        Assert.Equal((new Vector2(30, -930), new Vector2(660, 240)), (window.RectTransform.AnchoredPosition, window.RectTransform.Size));
        Assert.True(window.Element!.Margin is { Left: 20, Top: 10, Right: 20, Bottom: 10 });
        _theatre.Answer();
        Assert.Equal(0, _theatre.Speaker.Count);

        _theatre.Answer("East");
        _theatre.Loop.StepUntil(() => window.Text.Content == "The sea.");
        _theatre.Answer();
        _theatre.Loop.StepUntilDone(play);
        Assert.Null(_theatre.Failure);
        Assert.Empty(_theatre.Logged);
        Assert.Equal(East, _theatre.Memory.GetLastSelectedId(Crossroads));
        Assert.Equal([East], _theatre.Memory.Selected[Crossroads]);
    }

    [Fact]
    public void LinesNeedNobodyWhoManagesStates()
    {
        var author = new Author();
        Exception? failure = null;
        var player = new DramaPlayer(new Scene(), _theatre.Player.AudioPlayer);
        player.UnhandledException += exception => failure = exception;
        var line = author.Generate(static stage =>
        {
            stage.Add(stage.Keeper.Focus());
            stage.End("Hello.");
        });

        _theatre.Loop.StepUntilDone(player.PlayAsync(new(null, [new(null, author.InitializationInstruction), new("line", line)]), default));
        Assert.Null(failure);
    }

    private static Procedure[] Write()
    {
        var author = new Author();
        return
        [
            new(null, author.Width, author.Height, author.InitializationInstruction),
            Section("greeting", static stage =>
            {
                stage.Keeper.Show("keeper", null);
                stage.Add(
                    ActorImage(stage.Keeper.ImageName, "keeper", mask: "circle"),
                    new Tip(stage.Keeper.ImageName, new Rotation2D(0, 300, new Degree(90))),
                    Parallel(ParallelMode.Any, PlayVoice("hello", stage.Keeper.ImageName), WaitReaction(), Wait(500)));
                stage.Window.Show("Which way?", 0, voice: "question");
                stage.Branch.Branch(Crossroads, [Way("West", West), Way("East", East)]);
            }),
            Section("West", static stage => stage.End("The hills.")),
            Section("East", static stage => stage.End("The sea.")),
        ];

        Procedure Section(string name, Action<Stage> write) => new(name, author.Generate(write));

        static BranchItem Way(string name, int id) => new(name, name) { BranchId = id, FontSize = 30, TextColor = Color.Orange };
    }

    private sealed class Author() : InstructionGenerator<Action<Stage>, Stage>(720, 1280)
    {
        protected override Stage CreateInstructionBuildingContext() => new(Width, Height);

        protected override void Generate(Action<Stage> source, Stage context) => source(context);
    }

    private sealed class Stage(int width, int height) : InstructionBuildingContext(width, height)
    {
        public ConceptualPortrait Keeper { get; private set; } = null!;

        public ConceptualMessageWindow Window { get; private set; } = null!;

        public ConceptualBranch Branch { get; private set; } = null!;

        public override IEnumerable<ConceptualElement> Elements => [Keeper, Window, Branch];

        public void Add(params Instruction[] steps) => AddInstruction(steps);

        public void End(string line)
        {
            Window.Show(line, 0);
            Exit();
        }

        protected override void InitializeElements()
        {
            Keeper = new("Keeper", this, new Rectangle(100, 200, 200, 300), PortraitAlignment.Left);
            Window = new("Window", this, new Rectangle(0, 900, Width, 300), margin: 30);
            Branch = new("Way", this, new Rectangle(0, 0, Width, 900), 400, 80, 20);
        }
    }

    /// <summary>A step of the host's own: the library's rotation has no centre.</summary>
    private sealed record Tip(string Name, Rotation2D Turn) : InstructionElement(Name)
    {
        protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
        {
            context.RequireElement<Element>(Name).Rotation = Turn;
            return Task.CompletedTask;
        }
    }

    private sealed class Lips : QuarnBehaviour, IAudioSequencerUser
    {
        public AudioSequencer? Voice { get; private set; }

        public void SetAudioSequencer(AudioSequencer audioSequencer) => Voice = audioSequencer;
    }
}
