namespace Quarn;

/// <summary>A control that the player can point at, press and select.</summary>
public class Selectable : QuarnBehaviour, IGroupedControl, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler,
    ISelectHandler, IDeselectHandler, IMoveHandler
{
    private bool _interactable = true;
    private ColorBlock _colors = ColorBlock.Default;
    private bool _isHovered;
    private bool _isPressed;
    private bool _isSelected;

    /// <summary>The control's own switch; a <see cref="CanvasGroup"/> above can lock it too.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            RefreshState();
        }
    }

    public bool IsInteractable => _interactable && !IsLocked(Object);

    /// <summary>Whether the selection can come here, by keys or by a press. What a key of its own presses needs no place on the way.</summary>
    public bool IsNavigable { get; set; } = true;

    /// <summary>Whether a direction takes the selection on to a neighbour. Off where something else leads it, such as a list's cursor.</summary>
    public bool MovesSelection { get; set; } = true;

    public Transition Transition { get; set; } = Transition.ColorTint;

    public ColorBlock Colors
    {
        get => _colors;
        set
        {
            _colors = value;
            ResetGraphics();
        }
    }

    /// <summary>The colours of this kind of control.</summary>
    public ColorBlock DefaultColors { get; protected init; } = ColorBlock.Default;

    /// <summary>What takes the colour of a state beside the <see cref="TargetGraphic"/>.</summary>
    public TargetGraphicType TargetGraphicType { get; set; } = TargetGraphicType.TargetOnly;

    /// <summary>Those that <see cref="TargetGraphicType"/> includes or excludes.</summary>
    public IReadOnlyList<Graphic> TargetGraphics { get; set; } = [];

    /// <summary>Whether everything below the control takes the colour too.</summary>
    public bool TintsWhole
    {
        get => TargetGraphicType == TargetGraphicType.All;
        set => TargetGraphicType = value ? TargetGraphicType.All : TargetGraphicType.TargetOnly;
    }

    /// <summary>What shows the state; without one, the first graphic on the same object.</summary>
    public Graphic? TargetGraphic
    {
        get => field ??= Object?.GetComponent<Graphic>();
        set;
    }

    /// <summary>Those that <see cref="TargetGraphicType"/> chooses at present.</summary>
    public IEnumerable<Graphic> Graphics => TargetGraphicType switch
    {
        TargetGraphicType.TargetOnly => [],
        TargetGraphicType.IncludeTarget => TargetGraphics,
        TargetGraphicType.ExcludeTarget => Object.GetComponentsInChildren<Graphic>(includeInactive: true).Except(TargetGraphics),
        _ => Object.GetComponentsInChildren<Graphic>(includeInactive: true),
    };

    public SelectionState State { get; private set; }

    /// <summary>Whether it looks pressed.</summary>
    protected virtual bool IsDown => _isPressed && _isHovered;

    /// <summary>Whether a <see cref="CanvasGroup"/> locks the element.</summary>
    internal static bool IsLocked(QuarnObject? node)
    {
        for (; node is not null; node = node.Parent)
        {
            if (node.GetComponent<CanvasGroup>() is { Interactable: false, Enabled: true })
            {
                return true;
            }
        }

        return false;
    }

    public void Select() => Object.World.Events.Selected = Object;

    /// <summary>Goes back to tinting with the <see cref="DefaultColors"/>.</summary>
    public void RestButtonColor() => (Transition, Colors) = (Transition.ColorTint, DefaultColors);

    /// <summary>Shows the present state at once, also on graphics that were added since its last change.</summary>
    public void ResetGraphics()
    {
        if (IsAwake)
        {
            OnStateChanged(State, true);
        }
    }

    /// <summary>Fires a trigger of the animator on the same object, if there is one that runs.</summary>
    public void TriggerAnimation(string triggerName)
    {
        if (Object.GetComponent<Animator>() is { CanStart: true } animator)
        {
            animator.SetTrigger(triggerName);
        }
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (e.Button != PointerButtons.Primary)
        {
            return;
        }

        if (IsInteractable && IsNavigable)
        {
            Select();
        }

        _isPressed = true;
        RefreshState();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (e.Button == PointerButtons.Primary)
        {
            _isPressed = false;
            RefreshState();
        }
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        _isHovered = true;
        RefreshState();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        _isHovered = false;
        RefreshState();
    }

    public virtual void OnSelect()
    {
        _isSelected = true;
        RefreshState();
    }

    public virtual void OnDeselect()
    {
        _isSelected = false;
        RefreshState();
    }

    public virtual void OnMove(MoveDirection direction)
    {
        if (MovesSelection)
        {
            Object.World.Events.SelectNeighbour(Object, direction);
        }
    }

    void IGroupedControl.RefreshState() => RefreshState();

    protected internal void RefreshState()
    {
        if (IsAwake && GetState() is var state && state != State)
        {
            State = state;
            OnStateChanged(state, false);
        }
    }

    /// <summary>Shows a new state.</summary>
    /// <param name="state">The state.</param>
    /// <param name="isInstant">Whether to skip the fade.</param>
    protected virtual void OnStateChanged(SelectionState state, bool isInstant)
    {
        if (Transition == Transition.ColorTint)
        {
            var multiplier = new Color(_colors.Multiplier, _colors.Multiplier, _colors.Multiplier, _colors.Multiplier);
            StartColorTween(_colors[state] * multiplier, isInstant);
        }
    }

    protected virtual void StartColorTween(Color color, bool isInstant)
    {
        foreach (var graphic in Graphics.Append(TargetGraphic))
        {
            if (graphic.Exists())
            {
                graphic.CrossFadeColor(color, isInstant ? 0 : _colors.FadeSeconds);
            }
        }
    }

    protected override void OnEnable()
    {
        Object.World.Events.Controls.Add(this);
        _isSelected = Object.World.Events.Selected == Object;
        State = GetState();
        OnStateChanged(State, true);
    }

    protected override void OnDisable()
    {
        Object.World.Events.Controls.Remove(this);
        _isHovered = false;
        _isPressed = false;
        if (Object.World.Events.Selected == Object)
        {
            Object.World.Events.Selected = null;
        }
    }

    private SelectionState GetState() => this switch
    {
        { _interactable: false } => SelectionState.Disabled,

        // A whole window that waits for a moment doesn't go dark.
        { IsInteractable: false } => SelectionState.Normal,
        { IsDown: true } => SelectionState.Pressed,
        { _isSelected: true } => SelectionState.Selected,
        { _isHovered: true } => SelectionState.Highlighted,
        _ => SelectionState.Normal,
    };
}
