using System.Reactive.Linq;
using GeneratedCommon.Common;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>The game's switch. It makes a sound when the player clicks it, not when code sets it.</summary>
public class CommonToggle : CommonTangibleView, IAudioConsumer, IToggleContent
{
    private Action? _bind;

    public IPlayList? Sound { get; set; } = SoundEffects.SystemOk;

    /// <summary>The engine's toggle on the same object.</summary>
    public Quarn.Toggle UIToggle => field ??= Object.GetComponent<Quarn.Toggle>()!;

    /// <summary>Every later change, from the player or from code.</summary>
    public IObservable<bool> IsOnChanged => field ??= Observable.FromEvent<bool>(
        handler => UIToggle.ValueChanged += handler, handler => UIToggle.ValueChanged -= handler);

    /// <summary>The label: the first text below the toggle.</summary>
    public Text? Text => field ??= Object.GetComponentInChildren<Text>(includeInactive: true);

    public string? Label
    {
        get => Text?.Content;
        set => Text?.Content = value ?? "";
    }

    public bool IsOn
    {
        get => UIToggle.IsOn;
        set => UIToggle.IsOn = value;
    }

    public bool Interactable
    {
        get => UIToggle.Interactable;
        set => UIToggle.Interactable = value;
    }

    public ToggleGroup? Group
    {
        get => UIToggle.Group;
        set => UIToggle.Group = value;
    }

    /// <summary>Lets a key and a button of the gamepad switch the toggle on too, and runs an action whenever it goes on.</summary>
    public void Bind(GamePad.DPadButtonType? button, Action switchedOn) => _bind += () =>
    {
        Action<bool> changed = isOn =>
        {
            if (isOn)
            {
                switchedOn();
            }
        };
        if (button is { } type && this.GetDataBagValue<GamePadController>() is { } controller)
        {
            UIToggle.IsNavigable = false;
            controller.ToggleChangedButtonDown(type, this, Disposables, changed, isShowButtonIcon: false);
            GamePadController.ShowIcon(new GamePad.DPadButton(type), Object, ignoreLayout: false);
        }
        else
        {
            IsOnChanged.Subscribe(changed).AddTo(Disposables);
        }
    };

    protected override void AwakeInternal()
    {
        base.AwakeInternal();

        // Before the sign of a key brings a text of its own.
        _ = Text;
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        Click.Subscribe(_ => this.Play(Sound)).AddTo(Disposables);
        Group ??= Object.GetComponentInParent<ToggleGroup>();
        _bind?.Invoke();
    }
}
