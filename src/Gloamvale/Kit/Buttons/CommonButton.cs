using GeneratedCommon.Common;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>The game's button. A click makes a sound and is published; a key or a button of the gamepad can press it too.</summary>
public class CommonButton : CommonView, IAudioConsumer
{
    private Action? _bind;

    public IPlayList? Sound { get; set; } = SoundEffects.SystemOk;

    /// <summary>The engine's button on the same object.</summary>
    public Button UIButton => field.Exists() ? field : field = Object.GetComponent<Button>()!;

    /// <summary>The label: the first text below the button.</summary>
    public Text? Text => field ??= Object.GetComponentInChildren<Text>(includeInactive: true);

    public string? Label
    {
        get => Text?.Content;
        set => Text?.Content = value ?? "";
    }

    public bool Interactable
    {
        get => UIButton.Interactable;
        set => UIButton.Interactable = value;
    }

    /// <summary>Runs an action by click, by key and by gamepad, and shows which of them.</summary>
    public void Bind(GamePad.ButtonType? button, Action clicked) => _bind += () =>
    {
        // A message about a failed start comes before there is a controller.
        if (button is { } type && this.GetDataBagValue<GamePadController>() is { } controller)
        {
            controller.ClickButtonDown(type, this, Disposables, clicked);
        }
        else
        {
            Click.Subscribe(_ => clicked()).AddTo(Disposables);
        }
    };

    /// <summary>Runs an action by click, and while a direction is held.</summary>
    public void Bind(GamePad.DPadButtonType direction, Action clicked) => _bind += () => this.RequireDataBagValue<GamePadController>()
        .ClickButtonDown(new GamePad.DPadButton(direction), this, Disposables, clicked, isShowButtonIcon: false, ignoreLayout: true);

    /// <summary>Changes <see cref="Interactable"/> without a fade.</summary>
    public void SetInteractable(bool value)
    {
        if (value != Interactable)
        {
            var colors = UIButton.Colors;
            UIButton.Colors = colors with { FadeSeconds = 0 };
            UIButton.Interactable = value;
            UIButton.Colors = colors;
        }
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();

        // Before the sign of a key brings a text of its own.
        _ = Text;
        UIButton.Clicked += () =>
        {
            this.Play(Sound);
            _Click.OnNext(this);
        };
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        _bind?.Invoke();
    }
}
