using System.Reactive.Disposables;
using GeneratedCommon.Common;
using GeneratedCommon.Tasks;
using InGame;
using Pelvane.Drama.ViewModels;
using Pelvane.Drama.Views.Quarn;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Audio;
using PvCommon.Resource;
using DramaPlayer = Pelvane.Drama.Player.DramaPlayer;
using Image = Quarn.Image;

namespace Pelvane.Gloamvale;

/// <summary>Plays story scenes and answers for the reader: taps, choices, the button that skips the rest.</summary>
public sealed class DramaView : QuarnBehaviour, IDramaView
{
    private const float FadeSeconds = 0.15f;
    private const float SkipHeight = 72;

    /// <summary>How long a scene has to be there before it takes input.</summary>
    private const float HoldBackSeconds = 0.3f;

    /// <summary>A tap that comes sooner was meant for what the reader saw before, or is the second of two keys pressed together.</summary>
    private const int LeastTapFrames = Time.StepsPerSecond / 15;

    /// <summary>Whoever taps through the lines must not choose by accident.</summary>
    private const int LeastChoiceFrames = Time.StepsPerSecond / 2;

    private static readonly TimeSpan MusicFade = TimeSpan.FromSeconds(0.8);

    private readonly CompositeDisposable _disposables = [];
    private readonly SceneView _sceneView;
    private readonly ElementViewSource _elementViewSource;
    private readonly CanvasGroup _group;

    /// <summary>Covers the view, so that a tap anywhere turns the page.</summary>
    private readonly Button _eventTrigger;

    private DramaView(SceneView sceneView, ElementViewSource elementViewSource, CanvasGroup group, Button eventTrigger) =>
        (_sceneView, _elementViewSource, _group, _eventTrigger) = (sceneView, elementViewSource, group, eventTrigger);

    public static Template Template { get; } = Template.For(BundlePath.GetDramaView(), static () =>
    {
        var view = new QuarnObject("DramaView", RectTransform.Fill());
        var color = view.AddComponent(new Image());
        var trigger = view.AddComponent(new Button { Transition = Transition.None, IsNavigable = false });
        var group = view.AddComponent(new CanvasGroup { Alpha = 0 });
        var scene = new QuarnObject("Scene", RectTransform.At(Alignment.UpperLeft, 0, 0), view);
        var elementViewSource = view.AddComponent(new ElementViewSource());
        var sceneView = scene.AddComponent(new SceneView
        {
            BackgroundColor = color,
            BackgroundImage = scene.AddChild("Picture", RectTransform.Fill(), new RawImage { ReceivesPointer = false }),
            ElementRoot = new QuarnObject("Elements", RectTransform.Fill(), scene),
            ElementViewFactory = elementViewSource,
        });
        return view.AddComponent(new DramaView(sceneView, elementViewSource, group, trigger));
    });

    public async Task Play(
        string? title,
        DramaLibretto libretto,
        GameSettingMasterDrama setting,
        IResourceProvider resources,
        AudioPlayer audioPlayer,
        GamePadController? gamePad,
        bool canSkip,
        CancellationToken ct)
    {
        var script = libretto.ToGeneralDrama(title, (int)RectTransform.Width, (int)RectTransform.Height, setting);
        await Play(script, resources, audioPlayer, gamePad, canSkip, ct);
    }

    /// <summary>Plays a finished script. It ends when the scene has ended, was skipped or was cancelled.</summary>
    public async Task Play(
        Pelvane.Drama.Drama script, IResourceProvider resources, AudioPlayer audioPlayer, GamePadController? gamePad, bool canSkip, CancellationToken ct)
    {
        var player = new DramaPlayer(new Scene(), audioPlayer, new ElementStateManager(_sceneView));
        player.UnhandledException += exception =>
        {
            if (exception is not OperationCanceledException)
            {
                Log.Exception(exception, $"The story scene '{script.Title}' ended early, in its section '{player.Scene.Name}'");
            }
        };
        player.Waiting.SetHandler((choices, token) => OnWait(choices, audioPlayer, gamePad, token));
        _sceneView.ResourceProvider = _elementViewSource.ResourceProvider = resources;
        _sceneView.Scene = player.Scene;

        using var skip = CancellationTokenSource.CreateLinkedTokenSource(ct);
        if (canSkip)
        {
            AddSkipButton(gamePad, skip.Cancel);
        }

        var formerSounds = audioPlayer.AudioSequencers;
        _group.FadeAsync(1, FadeSeconds, ct).FireAndForget();
        HoldBackAsync(ct).FireAndForget();
        await player.PlayAsync(script, skip.Token);
        foreach (var music in audioPlayer.AudioSequencers.Except(formerSounds).Where(static sound => sound.PlayList.Category == AudioCategories.Bgm))
        {
            music.FadeOut(MusicFade).FireAndForget();
        }

        // Meanwhile the scene still covers what lies below, so that the press that has ended it does nothing there.
        await _group.FadeAsync(0, FadeSeconds, ct);
    }

    protected override void OnDestroy() => _disposables.Dispose();

    /// <summary>Keeps keys that were pressed for a fight from turning the first page or skipping the scene.</summary>
    private async Task HoldBackAsync(CancellationToken ct)
    {
        _group.Interactable = false;
        await TaskHelper.Delay(HoldBackSeconds, this, ct);
        _group.Interactable = true;
    }

    /// <summary>Ends with the element that the reader has chosen, or with null for a tap.</summary>
    private async Task<Element?> OnWait(IReadOnlyList<Element> choices, AudioPlayer audioPlayer, GamePadController? gamePad, CancellationToken ct)
    {
        var answer = new TaskCompletionSource<Element?>();
        using var canceling = ct.Register(answer);
        using var subscriptions = new CompositeDisposable();
        var start = Time.FrameCount;
        if (choices.Count == 0)
        {
            Bind(
                _eventTrigger,
                gamePad,
                [GamePad.ButtonType.A, GamePad.ButtonType.B, GamePad.ButtonType.RT],
                subscriptions,
                () => Answer(null, SoundEffects.DramaPageSend, LeastTapFrames));
        }

        foreach (var view in _sceneView.ElementViews.Where(view => choices.Contains(view.Element)))
        {
            var button = view.QuarnObject.AddComponent(new Button { TargetGraphic = view.QuarnObject.GetComponentInChildren<MessageComponent>()?.BackgroundColor });
            Bind(button, null, [], subscriptions, () => Answer(view.Element, SoundEffects.SystemOk, LeastChoiceFrames));
            if (view.Element == choices[0])
            {
                // Enter takes the selected choice, so its frame has to show.
                button.Select();
                Object.World.Events.IsNavigating = true;
            }
        }

        return await answer.Task;

        void Answer(Element? element, IPlayList sound, int leastFrames)
        {
            if (Time.FrameCount - start >= leastFrames)
            {
                audioPlayer.Play(sound, EnsembleMode.Replace);
                answer.TrySetResult(element);
            }
        }
    }

    /// <summary>Runs an action by a click and, with a gamepad or a keyboard, by buttons.</summary>
    private static void Bind(Button button, GamePadController? gamePad, GamePad.ButtonType[] types, CompositeDisposable subscriptions, Action clicked)
    {
        button.Clicked += clicked;
        subscriptions.Add(Disposable.Create(() => button.Clicked -= clicked));
        foreach (var type in types)
        {
            gamePad?.ButtonDown(new GamePad.MenuButton(type), button, clicked).AddTo(subscriptions);
        }
    }

    /// <summary>Stands in the upper right corner, and goes with its parent.</summary>
    public static CommonButton CreateSkipButton(QuarnObject parent)
    {
        var corner = new QuarnObject("DramaSkipButton", RectTransform.At(Alignment.UpperRight, 0, SkipHeight, -20, -20), parent);
        corner.AddComponent(new HorizontalLayoutGroup { FitsWidth = true });
        var button = ButtonFrame.Add(corner, TermDefinition.DramaView.Skip, new CommonButton { Sound = SoundEffects.SystemCancel });
        var size = button.Object.GetComponent<LayoutElement>()!;
        (size.Width, size.Height) = (default, new LayoutSize(SkipHeight));
        button.UIButton.IsNavigable = false;
        return button;
    }

    private void AddSkipButton(GamePadController? gamePad, Action skip)
    {
        var button = CreateSkipButton(Object);
        if (gamePad is null)
        {
            button.UIButton.Clicked += skip;
        }
        else
        {
            gamePad.ClickButtonDown(GamePad.ButtonType.DramaAllSkip, button, _disposables, skip);
        }
    }
}
