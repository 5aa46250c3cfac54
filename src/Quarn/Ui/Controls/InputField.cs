/*
 * Edits a string from key strokes and keeps the caret, the display and the placeholder in step
 * with it. A primary click or a submit starts editing; HandleKeys then passes the frame's strokes
 * to Handle, which sends characters to Type and keys to Apply. Every change of the text goes
 * through Replace, which also moves the caret and raises TextChanged. Escape, a line break in a
 * single-line field, deselecting and disabling all finish in EndEdit.
 */
using System.Numerics;
using System.Text;

namespace Quarn;

/// <summary>A field that the player types into while it is selected.</summary>
public class InputField : Selectable, IPointerClickHandler, ISubmitHandler, IKeyHandler
{
    private const float CaretWidth = 3;
    /// <summary>
    /// Half the blink period: the caret is seen for this long, then hidden for as long.
    /// </summary>
    private const double BlinkSeconds = 0.5;

    private string _text = "";
    /// <summary>
    /// An index into _text from 0 up to and including its length; MoveCaret keeps it in that range.
    /// </summary>
    private int _caret;
    private Image? _caretImage;
    /// <summary>
    /// The display's place before any sideways scrolling; shifts are measured from it, and EndEdit
    /// restores it.
    /// </summary>
    private Vector2 _displayPlace;
    private double _caretMoved;
    private bool _isEditing;

    public event Action<string>? TextChanged;

    /// <summary>Raised with the text when the player confirms or leaves the field.</summary>
    public event Action<string>? EditEnded;

    public string Text
    {
        get => _text;
        // MoveCaret cuts int.MaxValue down to the end of the text. The character limit and the
        // content rule are checked in Insert, not here. Changed text is shown at once, so Display
        // has to be set first.
        set => Replace(value ?? "", int.MaxValue);
    }

    /// <summary>Shows the text.</summary>
    public required Text Display { get; init; }

    /// <summary>Shown while the field is empty.</summary>
    public Graphic? Placeholder { get; init; }

    public bool IsMultiline { get; set; }

    /// <summary>0 for no limit.</summary>
    public int CharacterLimit { get; set; }

    public InputContent InputContent { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (IsInteractable && e.Button == PointerButtons.Primary)
        {
            _isEditing = true;
            MoveCaret(Display.GetCharacterAt(e.Position));
        }
    }

    /// <summary>Begins typing after the field was selected with keys.</summary>
    public void OnSubmit()
    {
        if (IsInteractable)
        {
            _isEditing = true;
            MoveCaret(_text.Length);
        }
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        EndEdit();
    }

    public bool HandleKeys()
    {
        if (!_isEditing || !IsInteractable)
        {
            return false;
        }

        // Editing is checked before each stroke, so what follows a closing Enter or Escape in the
        // same frame isn't typed.
        for (var i = 0; i < Input.Strokes.Count && _isEditing; i++)
        {
            Handle(Input.Strokes[i]);
        }

        // True even if no stroke came or the last one ended the editing.
        return true;
    }

    protected override void Awake()
    {
        if (Object.GetComponent<Mask>() is null)
        {
            Object.AddComponent<Mask>();
        }

        _displayPlace = Display.RectTransform.AnchoredPosition;
        // A child of the display, so it moves along when the text is shifted.
        var caret = new QuarnObject("Caret", new RectTransform { Pivot = new Vector2(0.5f, 0) }, Display.Object) { ActiveSelf = false };
        _caretImage = caret.AddComponent(new Image { Color = Palette.Gold, ReceivesPointer = false });
        // Replace shows only changes, so a field that starts out empty needs this call to set its
        // placeholder.
        Show();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EndEdit();
    }

    protected override void LateUpdate()
    {
        ShowCaretPlace();
        // Counted from the last caret move, so the caret stays visible while the player types.
        // After 0.7 s it is hidden; after 1.2 s the remainder is 0.2 and it is seen again.
        var isSeen = _isEditing && (Time.RealTime - _caretMoved) % (2 * BlinkSeconds) < BlinkSeconds;
        _caretImage!.Object.ActiveSelf = isSeen;
        if (isSeen)
        {
            var (place, height) = Display.GetCaret(_caret);
            var caret = _caretImage.RectTransform;
            caret.SizeDelta = new Vector2(CaretWidth, height);
            caret.LocalPosition = new Vector3(place, 0);
        }
    }

    /// <summary>Moves a line that is longer than the field, so that the caret stays in sight.</summary>
    private void ShowCaretPlace()
    {
        if (IsMultiline || !_isEditing)
        {
            return;
        }

        var area = Display.RectTransform.Rect;
        var place = Display.GetCaret(_caret).Place.X;
        var shown = Display.RectTransform.AnchoredPosition.X - _displayPlace.X;
        // Changes the shift only as far as the caret needs. With an area from 0 to 200 and the
        // caret at 250, the range is -250 to -50, so a shift of 0 becomes -50; back at 240, -50
        // still fits and stays. The inner Max keeps Math.Clamp from throwing if the area has a
        // negative width.
        shown = Math.Clamp(shown, area.X - place, MathF.Max(area.X - place, area.Right - place));
        Display.RectTransform.AnchoredPosition = _displayPlace + new Vector2(MathF.Min(0, shown), 0);
    }

    private void Handle(KeyStroke stroke)
    {
        switch (stroke)
        {
            case { Key: null }:
                Type(stroke.Character);
                break;
            case { Key: Key.V, HasControl: true }:
                // Each character passes the checks of Insert, so pasting "1a2" into an integer
                // field gives "12", and a line break is dropped in a single-line field instead of
                // ending the edit.
                foreach (var character in Platform.Clipboard.Text)
                {
                    Insert(character);
                }

                break;
            case { Key: Key.Escape }:
                // It leaves the field, not also the dialog around it.
                Input.Use(Key.Escape);
                EndEdit();
                break;
            default:
                Apply(stroke.Key.Value);
                break;
        }
    }

    private void Type(char character)
    {
        switch (character)
        {
            case '\b':
                Remove(_caret - GetLengthBefore(_caret), _caret);
                break;
            case '\r' or '\n' when !IsMultiline:
                EndEdit();
                break;
            case '\r':
                Insert('\n');
                break;
            default:
                Insert(character);
                break;
        }
    }

    private void Insert(char character)
    {
        var isAllowed = character == '\n' ? IsMultiline : !char.IsControl(character);
        if (InputContent == InputContent.Integer)
        {
            // Replaces the result above, so an integer field refuses line breaks even when it is
            // multiline.
            isAllowed = char.IsAsciiDigit(character) || (character == '-' && _caret == 0 && !_text.StartsWith('-'));
        }

        if (isAllowed && (CharacterLimit <= 0 || _text.Length < CharacterLimit))
        {
            Replace(_text.Insert(_caret, character.ToString()), _caret + 1);
        }
    }

    private void Remove(int from, int to)
    {
        if (from < to)
        {
            Replace(_text.Remove(from, to - from), from);
        }
    }

    private void Apply(Key key)
    {
        switch (key)
        {
            case Key.Left:
                MoveCaret(_caret - GetLengthBefore(_caret));
                break;
            case Key.Right:
                MoveCaret(_caret + GetLengthAfter(_caret));
                break;
            case Key.Home or Key.Up:
                // Without a line break before the caret, -1 + 1 gives the start of the text. In
                // "ab\ncd" with the caret at 4, the break at 2 gives 3.
                MoveCaret(_text.AsSpan(0, _caret).LastIndexOf('\n') + 1);
                break;
            case Key.End or Key.Down:
                MoveCaret(_text.IndexOf('\n', _caret) is >= 0 and var end ? end : _text.Length);
                break;
            case Key.Delete:
                Remove(_caret, _caret + GetLengthAfter(_caret));
                break;
        }
    }

    // Characters outside the basic plane take two places in a string and go together.
    private int GetLengthBefore(int index)
    {
        // Gives 0 at the start of the text, which makes Backspace and Left do nothing there, 2 for
        // a surrogate pair and 1 otherwise.
        Rune.DecodeLastFromUtf16(_text.AsSpan(0, index), out _, out var length);
        return length;
    }

    private int GetLengthAfter(int index)
    {
        Rune.DecodeFromUtf16(_text.AsSpan(index), out _, out var length);
        return length;
    }

    private void MoveCaret(int index)
    {
        _caret = Math.Clamp(index, 0, _text.Length);
        _caretMoved = Time.RealTime;
    }

    private void Replace(string text, int caret)
    {
        var isChanged = text != _text;
        _text = text;
        // The caret moves even if the text is the same. TextChanged comes last, so its handlers
        // find text, caret and display already updated.
        MoveCaret(caret);
        if (isChanged)
        {
            Show();
            TextChanged.Raise(text, this);
        }
    }

    private void Show()
    {
        Display.Content = _text;
        if (Placeholder is not null)
        {
            Placeholder.Enabled = _text.Length == 0;
        }
    }

    private void EndEdit()
    {
        if (_isEditing)
        {
            // Cleared before the event, so a handler that deselects or disables the field doesn't
            // raise EditEnded twice.
            _isEditing = false;
            Display.RectTransform.AnchoredPosition = _displayPlace;
            EditEnded.Raise(_text, this);
        }
    }
}
