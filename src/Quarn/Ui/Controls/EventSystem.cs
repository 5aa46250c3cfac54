using System.Numerics;

namespace Quarn;

/// <summary>
/// Hands pointers, keys and gamepads to the interface. Only the foremost element under a pointer is met, so whatever
/// covers a page also keeps its input away.
/// </summary>
public sealed class EventSystem
{
    private const int Mouse = 0;

    private readonly DrawPasses _drawing;
    private readonly HitWalk _hits = new();
    private readonly List<PointerTracker> _pointers = [];
    private readonly SelectionNavigator _navigator;
    private QuarnObject? _selected;
    private int? _finger;

    internal EventSystem(DrawPasses drawing)
    {
        _drawing = drawing;
        _navigator = new SelectionNavigator(this);
    }

    /// <summary>Raised for every press that reaches the interface or passes it, after the elements were told.</summary>
    public event Action<PointerEvent>? Pressed;

    /// <summary>Raised for every release, after the elements were told.</summary>
    public event Action<PointerEvent>? Released;

    /// <summary>The element that keys and gamepads act on.</summary>
    public QuarnObject? Selected
    {
        get => _selected.Exists() ? _selected : null;
        set
        {
            if (value == _selected)
            {
                return;
            }

            var former = _selected;
            _selected = value;
            former.Send<IDeselectHandler, QuarnObject?>(static (handler, _) => handler.OnDeselect(), value);

            // A handler may have chosen another one.
            if (_selected == value)
            {
                value.Send<ISelectHandler, QuarnObject?>(static (handler, _) => handler.OnSelect(), former);
            }
        }
    }

    /// <summary>Where keys and gamepads begin while nothing is selected; without it, at the uppermost control.</summary>
    public QuarnObject? FirstSelected { get; set; }

    /// <summary>Which keys and buttons move the selection, confirm and step back.</summary>
    public INavigationInput NavigationInput { get; set; } = new CommonNavigationInput();

    /// <summary>Whether the player writes into a field, so that keys are letters.</summary>
    public bool IsTyping { get; internal set; }

    /// <summary>Whether the press that confirms has reached a control in this frame, so that it must do nothing else.</summary>
    public bool HasConfirmed { get; internal set; }

    /// <summary>Whether one finger at a time touches the interface: it keeps all others and the mouse away until none is left.</summary>
    public bool IsSingleTouch { get; set; }

    /// <summary>How far a pressed pointer may move and still click.</summary>
    public float DragThreshold { get; set; } = 12;

    /// <summary>Seconds until a held direction moves the selection a second time.</summary>
    public float RepeatDelay { get; set; } = 0.5f;

    /// <summary>How often it moves from then on.</summary>
    public float RepeatsPerSecond { get; set; } = 10;

    /// <summary>Whether a window that the player has asked for is still to come, so that his arrows wait for it. It has to be said in each frame.</summary>
    public bool IsWindowComing { get; set; }

    /// <summary>Whether one of them has been pressed already.</summary>
    public bool HasWaitingMove => _navigator.HasWaitingMove;

    /// <summary>Whether the player moves the selection at present, instead of pointing.</summary>
    public bool IsNavigating { get; set; }

    /// <summary>Whether keys or a gamepad were used after the mouse. It is hidden then, and lights nothing, until it is used again.</summary>
    public bool IsMouseResting { get; internal set; }

    /// <summary>Whether the direction that is being told has moved the selection or a value.</summary>
    internal bool HasMoved { get; set; }

    internal List<Selectable> Controls { get; } = [];

    internal InputModules Modules { get; } = new();

    /// <summary>The foremost element under a point of the interface that receives pointers.</summary>
    public QuarnObject? GetTopmost(Vector2 point)
    {
        var passes = _drawing.All;
        for (var i = passes.Count - 1; i >= 0; i--)
        {
            if (passes[i] is Canvas { CanStart: true } canvas && _hits.Find(canvas, point) is [.., var last])
            {
                return last;
            }
        }

        return null;
    }

    /// <summary>Whether a pointer at that point would meet the element, or something on it.</summary>
    public bool IsTopmost(QuarnObject element, Vector2 point)
    {
        for (var hit = GetTopmost(point); hit is not null; hit = hit.Parent)
        {
            if (hit == element)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The player asks for another window than the one that his arrows have waited for.</summary>
    public void ForgetWaitingMoves() => _navigator.ForgetWaitingMoves();

    /// <summary>Whether the player holds a direction that has moved neither the selection nor a value, so that it may do something else.</summary>
    public bool IsHeldFreely(MoveDirection way) => !IsTyping && _navigator.IsFree(way);

    internal void Process()
    {
        if (!Modules.Process())
        {
            Dispatch();
        }
    }

    internal void Dispatch()
    {
        IsMouseResting |= Input.WasAnythingPressed;
        _navigator.Update();
        var pointers = Input.Pointers;
        _finger = FindFinger(pointers);
        for (var i = 0; i < pointers.Count; i++)
        {
            if (!IsSingleTouch || pointers[i].Id == (_finger ?? Mouse))
            {
                GetTracker(pointers[i].Id).Update(pointers[i]);
            }
        }

        for (var i = _pointers.Count - 1; i >= 0; i--)
        {
            if (!_pointers[i].WasUpdated)
            {
                _pointers[i].Leave();
                _pointers.RemoveAt(i);
            }
        }
    }

    internal void SelectNeighbour(QuarnObject from, MoveDirection direction) => _navigator.SelectNeighbour(from, direction);

    internal bool IsReachable(Selectable control) => _navigator.IsReachable(control);

    internal void RaisePressed(PointerEvent e)
    {
        IsNavigating = false;
        Pressed.Raise(e, this);
    }

    internal void RaiseReleased(PointerEvent e) => Released.Raise(e, this);

    /// <summary>The finger that came while there was no other.</summary>
    private int? FindFinger(IReadOnlyList<PointerState> pointers)
    {
        for (var i = 0; i < pointers.Count; i++)
        {
            if (pointers[i].Id != Mouse)
            {
                return _finger ?? pointers[i].Id;
            }
        }

        return null;
    }

    private PointerTracker GetTracker(int id)
    {
        foreach (var pointer in _pointers)
        {
            if (pointer.Id == id)
            {
                return pointer;
            }
        }

        var tracker = new PointerTracker(this, id);
        _pointers.Add(tracker);
        return tracker;
    }

    private sealed class HitWalk : GraphicWalk
    {
        private readonly List<QuarnObject> _found = [];
        private Vector2 _point;

        /// <summary>What lies under the point, the foremost last.</summary>
        public List<QuarnObject> Find(Canvas canvas, Vector2 point)
        {
            _found.Clear();
            _point = point;
            Run(canvas);
            return _found;
        }

        protected override bool CanEnter(QuarnBehaviour component)
        {
            try
            {
                return component is not IHitFilter filter || filter.IsHit(_point);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, component);
                return true;
            }
        }

        protected override void Visit(Graphic graphic, in GraphicContext context)
        {
            if (graphic.ReceivesPointer && context.ReceivesPointer && context.Clip?.Contains(_point) != false && graphic.Contains(_point))
            {
                _found.Add(graphic.Object);
            }
        }
    }
}
