using System.Numerics;
using System.Text;

namespace Quarn;

/// <summary>
/// Writing. The tags &lt;color=#RRGGBB&gt; (or a name), &lt;size=36&gt; and &lt;b&gt; change a part of it, "\n" begins a new line.
/// What doesn't fit its element is drawn nevertheless.
/// </summary>
public sealed class Text : Graphic, ILayoutElement
{
    private static readonly TextLayout Measure = new();

    private readonly TextLayout _layout = new();
    private string _content = "";
    private TextStyle _style = new(28, false, 0);
    private Alignment _alignment;
    private bool _wraps = true;
    private float _lineSpacing = 1;
    private float _layoutWidth = -1;
    private float? _preferredWidth;
    private int _glyphVersion;

    public Text() => Color = Palette.Text;

    public string Content
    {
        get => _content;
        set => ChangeLayout(ref _content, value ?? "");
    }

    public int FontSize
    {
        get => (int)_style.FontSize;
        set => ChangeLayout(ref _style, _style with { FontSize = value });
    }

    public bool IsBold
    {
        get => _style.IsBold;
        set => ChangeLayout(ref _style, _style with { IsBold = value });
    }

    /// <summary>
    /// 0 for as many as it takes. With a limit, the text shrinks a little, then wraps between words, and at last ends in an
    /// ellipsis.
    /// </summary>
    public int MostLines
    {
        get => _style.MostLines;
        set => ChangeLayout(ref _style, _style with { MostLines = value });
    }

    /// <summary>Whether lines end earlier, so that no word stands alone in the last. Not for a text that grows: its words would jump.</summary>
    public bool AvoidsStubs
    {
        get => _style.AvoidsStubs;
        set => ChangeLayout(ref _style, _style with { AvoidsStubs = value });
    }

    public Alignment Alignment
    {
        get => _alignment;
        set => Change(ref _alignment, value);
    }

    /// <summary>Whether lines end at the element's right edge.</summary>
    public bool Wraps
    {
        get => _wraps;
        set => ChangeLayout(ref _wraps, value);
    }

    /// <summary>As a multiple of the font's own.</summary>
    public float LineSpacing
    {
        get => _lineSpacing;
        set => ChangeLayout(ref _lineSpacing, value);
    }

    /// <summary>The width that shows every line without wrapping.</summary>
    public float PreferredWidth
    {
        get
        {
            if (_preferredWidth is not { } width)
            {
                Measure.Run(_content, _style, float.PositiveInfinity);
                _preferredWidth = width = MathF.Ceiling(Measure.Width);
            }

            return width;
        }
    }

    /// <summary>The height of all lines at the element's present width.</summary>
    public float PreferredHeight
    {
        get
        {
            UpdateLayout();
            return MathF.Ceiling(_layout.Height * _lineSpacing);
        }
    }

    protected override bool SnapsToPixels => true;

    protected override bool IsMeshCurrent => _glyphVersion == Fonts.Source.Version;

    /// <summary>What can be read: the content without its tags.</summary>
    public string PlainContent
    {
        get
        {
            UpdateLayout();
            var plain = new StringBuilder();
            for (var i = 0; i < _layout.Lines.Count; i++)
            {
                // Only breaks that the content asks for count, not those at the right edge.
                var line = _layout.Lines[i];
                for (var k = line.First; k < line.First + line.Count; k++)
                {
                    plain.Append(_layout.Characters[k].Character.ToString());
                }

                if (line.IsParagraphEnd && i < _layout.Lines.Count - 1)
                {
                    plain.Append('\n');
                }
            }

            return plain.ToString();
        }
    }

    /// <summary>How much of a text, in characters and tags, this element would show without anything below its lower edge.</summary>
    public int CountVisibleCharacters(string text)
    {
        Measure.Run(text, _style, _wraps ? RectTransform.Width : float.PositiveInfinity);
        var height = 0f;
        foreach (var line in Measure.Lines)
        {
            height += GetLineHeight(line);
            if (height > RectTransform.Height + 0.01f)
            {
                return line.Start;
            }
        }

        return text.Length;
    }

    public LayoutSize GetLayoutSize(Axis axis) => axis == Axis.Horizontal
        ? new LayoutSize(_wraps ? 0 : PreferredWidth, PreferredWidth)
        : new LayoutSize(PreferredHeight, PreferredHeight);

    protected override void Build(GraphicMesh mesh, float scale)
    {
        UpdateLayout();
        AddCharacters(mesh, scale, null);
    }

    /// <summary>The font draws its characters thicker, which is cheaper and smoother than copies of them.</summary>
    protected override void BuildOutline(GraphicMesh mesh, float scale, Outline outline)
    {
        UpdateLayout();
        AddCharacters(mesh, scale, outline);
    }

    protected override void OnEnable() => MarkLayoutChanged();

    /// <summary>The lower end of a caret before a character of the content, in the element's own coordinates, and its height.</summary>
    internal (Vector2 Place, float Height) GetCaret(int index)
    {
        UpdateLayout();
        var place = default(Vector2);
        var height = 0f;
        for (var i = 0; i < _layout.Lines.Count; i++)
        {
            var line = _layout.Lines[i];
            if (i > 0 && line.Start > index)
            {
                break;
            }

            var (left, baseLine) = GetStart(i);
            height = line.Size * Fonts.Source.LineHeight;
            place = new Vector2(left, baseLine - GetDescent(line));
            for (var k = line.First; k < line.First + line.Count && _layout.Characters[k].Index < index; k++)
            {
                var character = _layout.Characters[k];
                place.X = left + character.Right;
            }
        }

        return (place, height);
    }

    /// <summary>Before which character of the content a caret stands when the player sets it at a point of the world.</summary>
    internal int GetCharacterAt(Vector2 point)
    {
        UpdateLayout();
        point = Transform.ToLocal(point) ?? default;
        var index = 0;
        for (var i = 0; i < _layout.Lines.Count; i++)
        {
            var line = _layout.Lines[i];
            var (left, baseLine) = GetStart(i);
            index = line.Start;
            for (var k = line.First; k < line.First + line.Count; k++)
            {
                var character = _layout.Characters[k];
                if (point.X > left + character.X + character.Advance / 2)
                {
                    index = character.Index + character.Character.Utf16SequenceLength;
                }
            }

            if (point.Y > baseLine - GetDescent(line))
            {
                break;
            }
        }

        return index;
    }

    /// <summary>Where the pen begins a line.</summary>
    private (float Left, float BaseLine) GetStart(int line)
    {
        var area = RectTransform.Rect;
        var share = _alignment.ToShare();
        var top = area.Top - (area.Height - _layout.Height * _lineSpacing) * (1 - share.Y);
        for (var i = 0; i < line; i++)
        {
            top -= GetLineHeight(_layout.Lines[i]);
        }

        // The characters stand in the middle of their line, whatever the distance of the lines.
        var current = _layout.Lines[line];
        var baseLine = top - (GetLineHeight(current) + Fonts.Source.LineHeight * current.Size) / 2 + GetDescent(current);
        return (area.X + (area.Width - current.Width) * share.X, baseLine);
    }

    private static float GetDescent(TextLine line) => (Fonts.Source.LineHeight - Fonts.Source.Ascent) * line.Size;

    private float GetLineHeight(TextLine line) => line.Size * Fonts.Source.LineHeight * _lineSpacing;

    private void AddCharacters(GraphicMesh mesh, float scale, Outline? outline)
    {
        var source = Fonts.Source;
        for (var i = 0; i < _layout.Lines.Count; i++)
        {
            var line = _layout.Lines[i];
            var (left, baseLine) = GetStart(i);
            for (var k = line.First; k < line.First + line.Count; k++)
            {
                var character = _layout.Characters[k];
                var glyph = source.GetGlyph(character.Character, character.Size * scale, (outline?.Width ?? 0) * scale, character.IsBold);
                if (glyph.Texture is null)
                {
                    continue;
                }

                var color = (outline?.Color ?? character.Color) is { } own ? own.WithAlpha(own.A * Color.A) : Color;
                var pen = new Vector2(MathF.Round((left + character.X) * scale), MathF.Round(baseLine * scale));
                mesh.AddQuad(
                    Rect.FromCorners((pen + glyph.Area.Min) / scale, (pen + glyph.Area.Min + glyph.Area.Size) / scale),
                    color,
                    glyph.Texture,
                    glyph.Uv);
            }
        }
    }

    private void UpdateLayout()
    {
        var width = _wraps ? RectTransform.Width : float.PositiveInfinity;
        if (_layoutWidth != width || !IsMeshCurrent)
        {
            _layout.Run(_content, _style, width);
            _layoutWidth = width;
            _glyphVersion = Fonts.Source.Version;
            MarkMeshChanged();
        }
    }

    private void ChangeLayout<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkLayoutChanged();
        }
    }

    private void MarkLayoutChanged()
    {
        _layoutWidth = -1;
        _preferredWidth = null;
        MarkMeshChanged();
        if (IsAwake && Transform.Parent is RectTransform)
        {
            Object.World.Layout.Mark(RectTransform);
        }
    }
}
