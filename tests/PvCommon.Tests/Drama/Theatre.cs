using Pelvane.Drama;
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;
using Pelvane.Drama.Views.Quarn;
using PvCommon.Audio;
using PvCommon.Audio.Quarn;
using PvCommon.Resource;
using PvCommon.Tests.Audio;
using Quarn;
using Image = Quarn.Image;

namespace PvCommon.Tests.Drama;

/// <summary>
/// Hosts scenes with the library alone. Every asset is there and is called like its path, a sound lasts ten seconds, and a path
/// that begins with "slow" takes half a second to load.
/// </summary>
internal sealed class Theatre : IResourceProvider
{
    private readonly List<(IReadOnlyList<Element> Choices, TaskCompletionSource<Element?> Answer)> _requests = [];

    public Theatre(Func<QuarnObject, ImageView>? createImageView = null, Func<QuarnObject, MessageView>? createMessageView = null)
    {
        Sound.Device = Speaker;
        var canvas = Canvas.Create("Theatre").Object;
        var stage = new QuarnObject("Stage", RectTransform.At(Alignment.UpperLeft, 0, 0), canvas);
        View = stage.AddComponent(new SceneView
        {
            NameText = canvas.AddChild("Name", RectTransform.Fill(), new Text()),
            BackgroundImage = stage.AddChild("Picture", RectTransform.Fill(), new Image()),
            ElementRoot = new QuarnObject("Elements", RectTransform.Fill(), stage),
            ResourceProvider = this,
            ElementViewFactory = stage.AddComponent(new ElementViewSource
            {
                ImageTemplate = ElementViewTemplate.For(createImageView ?? (static view => new SpriteImageView(view))),
                MessageTemplate = ElementViewTemplate.For(createMessageView ?? (static view => new ImmediateMessageView(view))),
                ResourceProvider = this,
            }),
        });
        var audio = new AudioPlayer(new AudioEngineQuarn(canvas) { ResourceProvider = this });
        Player = new DramaPlayer(new Scene(), audio, new ElementStateManager(View), new DefaultAnimationProvider(), Memory, new ElementVariableCallback(View));
        Player.Waiting.SetHandler(AskAsync);
        Player.UnhandledException += exception => Failure = exception;
        View.Scene = Player.Scene;
        Log.Received += Logged.Add;
        Loop.Step();
    }

    public FrameLoop Loop { get; } = Boot.Start();

    public RecordingDevice Speaker { get; } = new();

    public DefaultDramaSelectionStateHolder Memory { get; } = new();

    public SceneView View { get; }

    public DramaPlayer Player { get; }

    public Dictionary<string, Template> Templates { get; } = [];

    /// <summary>What has ended the play.</summary>
    public Exception? Failure { get; private set; }

    public List<LogEntry> Logged { get; } = [];

    public Task Play(params Instruction[] steps) => Play([new Procedure(null, 720, 1280, new InstructionSequential(steps))]);

    public Task Play(Procedure[] procedures, CancellationToken ct = default) => Player.PlayAsync(new Pelvane.Drama.Drama("Test", procedures), ct);

    public T Find<T>()
        where T : class => View.Object.GetComponentsInChildren<T>(includeInactive: true)[0];

    /// <summary>Waits for the question, and answers with a tap or with the button that has a label.</summary>
    public void Answer(string? label = null)
    {
        Loop.StepUntil(() => _requests.Count > 0);
        var (choices, answer) = _requests[^1];
        answer.SetResult(label is null ? null : choices.OfType<Message>().Single(choice => choice.Text == label));
        Loop.Step(2);
    }

    public async Task<T> LoadAsync<T>(string path)
    {
        await TaskHelper.Delay(path.StartsWith("slow") ? 500 : 0);
        object[] assets = [new Sprite(path, new Texture(path, 8, 8), new Rect(0, 0, 8, 8), default), new Clip(path), Templates.GetValueOrDefault(path)!];
        return assets.OfType<T>().Single();
    }

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

    public void Dispose()
    {
        Log.Received -= Logged.Add;
        Sound.Device = new SilentDevice();
        Loop.World.Close();
    }

    private async Task<Element?> AskAsync(IReadOnlyList<Element> choices, CancellationToken ct)
    {
        var request = (choices, Answer: new TaskCompletionSource<Element?>());
        _requests.Add(request);
        using var cancelling = ct.Register(() => request.Answer.TrySetCanceled(ct));
        try
        {
            return await request.Answer.Task;
        }
        finally
        {
            _requests.Remove(request);
        }
    }

    private sealed class Clip(string name) : SoundClip(name, 1, 100, 1000)
    {
        public override ISoundReader Open() => throw new InvalidOperationException("Nobody listens.");
    }
}
