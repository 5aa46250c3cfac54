using System.Numerics;

namespace Pelvane.Gloamvale.UI;

/// <summary>Makes an element fill its parent as long as that is neither too narrow nor too wide; beyond that it leaves bars.</summary>
public sealed partial class AspectRatioFitter : QuarnBehaviour
{
    private bool _isActive;

    public OrientationType Orientation
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The shape that the element is laid out for.</summary>
    public AspectType BaseResolution
    {
        get;
        set => Set(ref field, value);
    } = AspectType.iPhone;

    /// <summary>The narrowest shape that it takes.</summary>
    public AspectType VerticalStretch
    {
        get;
        set => Set(ref field, value);
    } = AspectType.iPhoneX;

    /// <summary>The widest shape that it takes.</summary>
    public AspectType HorizontalStrech
    {
        get;
        set => Set(ref field, value);
    } = AspectType.iPad;

    /// <summary>Stores a value; false when it was there already.</summary>
    public static bool SetStruct<T>(ref T currentValue, T newValue)
        where T : struct
    {
        var isNew = !EqualityComparer<T>.Default.Equals(currentValue, newValue);
        currentValue = newValue;
        return isNew;
    }

    /// <summary>Width and height when upright.</summary>
    public static Vector2 GetResolution(AspectType type) => type switch
    {
        AspectType.iPhoneX => new(375, 734),
        AspectType.iPad => new(3, 4),
        _ => new(9, 16),
    };

    /// <summary>Width by height in the present orientation.</summary>
    public float GetAspectRatio(AspectType type)
    {
        var size = GetResolution(type);
        return Orientation == OrientationType.Landscape ? size.Y / size.X : size.X / size.Y;
    }

    public Vector2 GetParentSize() => (Transform.Parent as RectTransform)?.Rect.Size ?? default;

    public float GetSizeDeltaToProduceSize(float size, Axis axis)
    {
        var anchored = GetParentSize() * (RectTransform.AnchorMax - RectTransform.AnchorMin);
        return size - (axis == Axis.Horizontal ? anchored.X : anchored.Y);
    }

    /// <summary>Fits the element now, if the fitter is active.</summary>
    public void SetDirty()
    {
        if (!_isActive)
        {
            return;
        }

        (RectTransform.AnchorMin, RectTransform.AnchorMax, RectTransform.AnchoredPosition) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        var parent = GetParentSize();
        RectTransform.SizeDelta = parent.X < parent.Y * GetAspectRatio(BaseResolution)
            ? new Vector2(0, GetSizeDeltaToProduceSize(MathF.Min(parent.Y, parent.X / GetAspectRatio(VerticalStretch)), Axis.Vertical))
            : new Vector2(GetSizeDeltaToProduceSize(MathF.Min(parent.X, parent.Y * GetAspectRatio(HorizontalStrech)), Axis.Horizontal), 0);
    }

    protected override void OnEnable()
    {
        _isActive = true;
        SetDirty();
        RectTransform.Resized += SetDirty;
    }

    protected override void OnDisable()
    {
        _isActive = false;
        RectTransform.Resized -= SetDirty;
    }

    private void Set<T>(ref T setting, T value)
        where T : struct
    {
        if (SetStruct(ref setting, value))
        {
            SetDirty();
        }
    }
}
