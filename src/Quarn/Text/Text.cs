using System.Numerics;

namespace Quarn;

/// <summary>
/// Writing. The tags &lt;color=#RRGGBB&gt; (or a name) and &lt;size=36&gt; change a part of it, "\n" begins a new line.
/// What doesn't fit its element is drawn nevertheless.
/// </summary>
public sealed class Text : Graphic, ILayoutElement
{
    private static readonly TextLayout Measure = new();

    private readonly TextLayout _layout = new();
    private string _content = "";
    private int _fontSize = 28;
    private Alignment _alignment;
    private bool _wraps = true;
    private float _lineSpacing = 1;
    private Outline? _outline;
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
        get => _fontSize;
        set => ChangeLayout(ref _fontSize, value);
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

    public Outline? Outline
    {
        get => _outline;
        set => Change(ref _outline, value);
    }

    /// <summary>The width that shows every line without wrapping.</summary>
    public float PreferredWidth
    {
        get
        {
            if (_preferredWidth is not { } width)
            {
                Measure.Run(_content, _fontSize, float.PositiveInfinity);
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

    /// <summary>How much of a text, in characters and tags, this element would show without anything below its lower edge.</summary>
    public int CountVisibleCharacters(string text)
    {
        Measure.Run(text, _fontSize, _wraps ? RectTransform.Width : float.PositiveInfinity);
        var height = 0f;
        foreach (var line in Measure.Lines)
        {
            height += line.Size * Fonts.Source.LineHeight * _lineSpacing;
            if (height > RectTransform.Height + 0.01f)
            {
                return line.First < Measure.Characters.Count ? Measure.Characters[line.First].Index : text.Length;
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
        _glyphVersion = Fonts.Source.Version;
        if (_outline is { Width: > 0 } outline)
        {
            AddCharacters(mesh, scale, outline);
        }

        mesh.FirstFill = mesh.Vertices.Length;
        AddCharacters(mesh, scale, null);
    }

    protected override void OnEnable() => MarkLayoutChanged();

    private void AddCharacters(GraphicMesh mesh, float scale, Outline? outline)
    {
        var source = Fonts.Source;
        var area = RectTransform.Rect;
        var share = _alignment.ToShare();
        var top = area.Top - ((area.Height - (_layout.Height * _lineSpacing)) * (1 - share.Y));
        foreach (var line in _layout.Lines)
        {
            var height = line.Size * source.LineHeight * _lineSpacing;

            // The characters stand in the middle of their line, whatever the distance of the lines.
            var baseLine = top - ((height - line.Size) / 2) - (source.Ascent * line.Size);
            var left = area.X + ((area.Width - line.Width) * share.X);
            for (var i = line.First; i < line.First + line.Count; i++)
            {
                var character = _layout.Characters[i];
                var glyph = source.GetGlyph(character.Character, character.Size * scale, (outline?.Width ?? 0) * scale);
                if (glyph.Texture is null)
                {
                    continue;
                }

                var color = outline?.Color ?? character.Color ?? Color;
                var pen = new Vector2(MathF.Round((left + character.X) * scale), MathF.Round(baseLine * scale));
                var place = Rect.FromCorners((pen + glyph.Area.Min) / scale, (pen + glyph.Area.Min + glyph.Area.Size) / scale);
                mesh.AddQuad(place, outline is null && character.Color is null ? color : color.WithAlpha(color.A * Color.A), glyph.Texture, glyph.Uv);
            }

            top -= height;
        }
    }

    private void UpdateLayout()
    {
        var width = _wraps ? RectTransform.Width : float.PositiveInfinity;
        if (_layoutWidth != width)
        {
            _layout.Run(_content, _fontSize, width);
            _layoutWidth = width;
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
