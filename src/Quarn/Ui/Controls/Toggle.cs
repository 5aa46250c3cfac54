namespace Quarn;

/// <summary>A control that is on or off.</summary>
public class Toggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    private const float FadeSeconds = 0.1f;

    private bool _isOn;
    private ToggleGroup? _group;

    /// <summary>Raised by every change, from the player or from code.</summary>
    public event Action<bool>? ValueChanged;

    /// <summary>Switching one toggle of a group on switches the others off; they are told first.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (value == _isOn || (!value && _group is { AllowsNone: false } && IsAwake))
            {
                return;
            }

            _isOn = value;
            if (value)
            {
                _group?.SwitchOffOthers(this);
            }

            Announce();
        }
    }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Remove(this);
            _group = value;
            _group?.Add(this);
        }
    }

    /// <summary>Shown only while the toggle is on, like everything below it.</summary>
    public Graphic? CheckGraphic { get; set; }

    /// <summary>Further graphics that are shown only while the toggle is on. They come and go without a fade.</summary>
    public IReadOnlyList<Graphic> ToggleGraphics { get; set; } = [];

    public SwapSpriteProperty? Sprites { get; set; }

    private IEnumerable<Graphic> CheckGraphics => CheckGraphic.Exists() ? CheckGraphic.Object.GetComponentsInChildren<Graphic>(includeInactive: true) : [];

    /// <summary>Whether a graphic belongs to the check mark.</summary>
    public bool IsToggleGraphic(Graphic target) => CheckGraphics.Contains(target);

    /// <summary>Gives the toggle its normal colour, whatever its state.</summary>
    public void PlayEffect(bool instant) => StartColorTween(Colors.Normal, instant);

    /// <summary>Shows one of the <see cref="Sprites"/>, as every change of the toggle does.</summary>
    public void SwapSprite(bool isOn)
    {
        if (Sprites is { } sprites)
        {
            (sprites.Target ?? TargetGraphic?.Object.GetComponent<Image>())?.Sprite = isOn ? sprites.On : sprites.Off;
        }
    }

    /// <summary>Makes the toggle look pressed or let go, whatever the pointer does.</summary>
    public void SetPressedColor(bool isPressed)
    {
        if (IsInteractable)
        {
            StartColorTween(Colors[isPressed ? SelectionState.Pressed : SelectionState.Normal], isInstant: false);
        }
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButtons.Primary)
        {
            Switch();
        }
    }

    public void OnSubmit() => Switch();

    internal void SetWithoutGroup(bool isOn)
    {
        if (isOn != _isOn)
        {
            _isOn = isOn;
            Announce();
        }
    }

    protected override void StartColorTween(Color color, bool isInstant)
    {
        base.StartColorTween(color, isInstant);
        ShowCheck(0);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowCheck(0);
    }

    protected override void OnDestroy() => _group?.Remove(this);

    private void Switch()
    {
        if (IsInteractable)
        {
            IsOn = !IsOn;
        }
    }

    private void Announce()
    {
        ShowCheck(FadeSeconds);
        ValueChanged.Raise(_isOn, this);
    }

    private void ShowCheck(float seconds)
    {
        foreach (var graphic in CheckGraphics)
        {
            graphic.CrossFadeAlpha(_isOn ? 1 : 0, seconds);
        }

        foreach (var graphic in ToggleGraphics.Where(static graphic => graphic.Exists()))
        {
            graphic.CrossFadeAlpha(_isOn ? 1 : 0, 0);
        }

        SwapSprite(_isOn);
    }
}
