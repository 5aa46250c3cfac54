using System.Numerics;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Shows the newest messages two lines at a time, and fades away when nothing more happens.</summary>
public sealed partial class DungeonMessageView : CommonView
{
    private const float Quiet = 3.6f;
    private const float Pause = 0.18f;
    private const float ScrollDuration = 0.35f;
    private const float HurriedScrollDuration = 0.3f;
    private const int Crowd = 2;

    private readonly Queue<string[]> _queue = [];
    private readonly MessageLines _lines = new();
    private ScrollState _scrollState;
    private float _scrollElapsed;
    private float _scrollStart;

    private enum ScrollState
    {
        Hidden = 0,
        Scrolling = 1,
        ScrollFinished = 2,
    }

    public bool HasNextMessage => _queue.Count > 0;

    /// <summary>What doesn't fit the window. A long line wraps, so even two lines can be too high.</summary>
    private float HiddenHeight => MathF.Max(0, _text.PreferredHeight - _window.Height);

    /// <param name="lines">One message.</param>
    public void Enqueue(string[] lines) => _queue.Enqueue(lines);

    /// <summary>Moves on by one frame. A run calls it too, so that the log keeps up with the fight.</summary>
    public void Step()
    {
        _scrollElapsed += Time.DeltaTime;
        switch (_scrollState)
        {
            case ScrollState.Hidden when HasNextMessage:
                _canvasGroup.Alpha = 1;
                ShowNext();
                Enter(ScrollState.ScrollFinished);
                break;
            case ScrollState.ScrollFinished when HasNextMessage && _scrollElapsed >= Pause:
                _scrollStart = HiddenHeight;
                ShowNext();
                Enter(_lines.IsOverfull ? ScrollState.Scrolling : ScrollState.ScrollFinished);
                break;
            case ScrollState.ScrollFinished when !HasNextMessage && _scrollElapsed >= Quiet:
                _canvasGroup.Alpha = 0;
                _lines.Clear();
                Render();
                Enter(ScrollState.Hidden);
                break;
            case ScrollState.Scrolling:
                Scroll(_scrollElapsed / (_queue.Count > Crowd ? HurriedScrollDuration : ScrollDuration));
                break;
        }
    }

    protected override void Update()
    {
        Step();
    }

    private void Scroll(float share)
    {
        Lift(float.Lerp(_scrollStart, HiddenHeight, MathF.Min(1, share)));
        if (share >= 1)
        {
            _lines.Compact();
            Render();
            Enter(ScrollState.ScrollFinished);
        }
    }

    private void Enter(ScrollState state)
    {
        _scrollState = state;
        _scrollElapsed = 0;
        Lift(state == ScrollState.Scrolling ? _scrollStart : HiddenHeight);
    }

    private void ShowNext()
    {
        _lines.Add(_queue.Dequeue());
        Render();
    }

    private void Render() => _text.Content = _lines.ToText();

    private void Lift(float height) => _text.RectTransform.AnchoredPosition = new Vector2(0, height);
}
