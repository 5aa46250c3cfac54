/*
 * Makes buttons by copying a template of the chosen size. The shorter CreateButton copies it under
 * the parent and then sets the label. The longer one builds on it and pins the copy to a point of
 * the parent, which GetAnchorPosition computes from the enum's number.
 */
using System.Numerics;
using PvCommon.Support.Quarn;

namespace InGame;

/// <content>Buttons of a fixed size, for development tools.</content>
public static partial class QuarnUtils
{
    private static readonly Dictionary<DevelopmentButtonType, Template> ButtonTemplates = new()
    {
        [DevelopmentButtonType.Small] = CreateButtonTemplate(DevelopmentButtonType.Small, 84, 56),
        [DevelopmentButtonType.Middle] = CreateButtonTemplate(DevelopmentButtonType.Middle, 124, 56),
        [DevelopmentButtonType.Large] = CreateButtonTemplate(DevelopmentButtonType.Large, 240, ButtonFrame.Height),
    };

    public static CommonButton CreateButton(QuarnObject parent, string label, DevelopmentButtonType type)
    {
        // A type without a row in ButtonTemplates throws KeyNotFoundException here.
        var button = ButtonTemplates[type].Create<CommonButton>(parent)!;
        button.Label = label;
        return button;
    }

    /// <summary>Makes a button at a distance from one of the parent's nine points.</summary>
    public static CommonButton CreateButton(QuarnObject parent, string label, DevelopmentButtonType type, float x, float y, RectAnchor anchor)
    {
        var button = CreateButton(parent, label, type);
        var place = button.RectTransform;
        // Anchors and pivot share one point, so the button's corner lies on the parent's: TopRight
        // is 2, which gives X = 2 % 3 / 2 = 1 and Y = (2 - 0) / 2 = 1. From there negative offsets
        // lead inwards.
        place.AnchorMin = place.AnchorMax = place.Pivot = GetAnchorPosition(anchor);
        place.AnchoredPosition += new Vector2(x, y);
        return button;
    }

    /// <summary>From (0, 0) at the lower left to (1, 1).</summary>
    public static Vector2 GetAnchorPosition(RectAnchor anchor) =>
        Enum.IsDefined(anchor) ? new Vector2((int)anchor % 3, 2 - (int)anchor / 3) / 2 : new Vector2(0.5f);

    private static Template CreateButtonTemplate(DevelopmentButtonType type, float width, float height) =>
        Template.For($"Development/Button_{type}", () => ButtonFrame.Create(RectTransform.At(Alignment.MiddleCenter, width, height), "", new CommonButton()));
}
