using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>
/// An unseen button over somebody on the field. Up and down go round all of them, wherever they have wandered; left and right
/// are left to the tabs.
/// </summary>
internal sealed class FigureButton(List<FigureButton> ring) : Button
{
    private const float Size = 104;

    /// <summary>From a figure's place to the middle of its body.</summary>
    private static readonly Vector2 Lift = new(0, 8);

    /// <summary>Where its figure stands.</summary>
    public Vector2 Place
    {
        get => RectTransform.AnchoredPosition - Lift;
        set => RectTransform.AnchoredPosition = value + Lift;
    }

    /// <summary>Adds a button to the field and to its ring.</summary>
    public static FigureButton Add(QuarnObject field, string name, List<FigureButton> ring)
    {
        var area = field.AddChild(name, RectTransform.At(Alignment.MiddleCenter, Size, Size), new Image { Color = Color.Clear });
        ring.Add(area.Object.AddComponent(new FigureButton(ring) { Transition = Transition.None }));
        return ring[^1];
    }

    public override void OnMove(MoveDirection direction)
    {
        if (direction is MoveDirection.Up or MoveDirection.Down)
        {
            ring[(ring.IndexOf(this) + ring.Count + (direction == MoveDirection.Down ? 1 : -1)) % ring.Count].Select();
        }
    }
}
