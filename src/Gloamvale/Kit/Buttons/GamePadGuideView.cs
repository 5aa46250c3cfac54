using PvCommon.UI.Controls;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>Shows which key presses a control, or which button of the gamepad while the player holds one.</summary>
public sealed class GamePadGuideView : CommonView
{
    private const float Size = 38;

    private readonly LayoutElement _layout = new() { Width = new LayoutSize(Size), Height = new LayoutSize(Size) };
    private readonly Image _iconImage;
    private readonly Panel _cap;
    private readonly Text _key;

    private GamePadGuideView(QuarnObject guide)
    {
        guide.AddComponent(_layout);
        _iconImage = guide.AddChild("Icon", RectTransform.Fill(), new Image { PreservesAspect = true, ReceivesPointer = false });
        _cap = guide.AddChild("Cap", RectTransform.Fill(), new Panel
        {
            Color = Palette.Text,
            LineColor = Palette.Outline,
            LineWidth = 3,
            Radius = 8,
            Shadow = new Shadow(Palette.Outline, new(0, -3)),
            ReceivesPointer = false,
        });
        _key = _cap.Object.AddChild("Key", RectTransform.Fill(), new Text
        {
            FontSize = 22,
            IsBold = true,
            Wraps = false,
            Color = Palette.Outline,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
    }

    public static Template Template { get; } = Template.For("Prefabs/UI/GamePadGuide", static () =>
    {
        var guide = new QuarnObject("GamePadGuide", RectTransform.At(Alignment.UpperLeft, Size, Size));
        return guide.AddComponent(new GamePadGuideView(guide));
    });

    public GamePad.ButtonBase? Type { get; private set; }

    public void SetButtonImage(GamePad.ButtonBase type)
    {
        Type = type;
        Refresh();
    }

    /// <summary>Stands on a corner of the control, or in front of its label.</summary>
    public void SetLayout(bool ignoreLayout)
    {
        _layout.IgnoreLayout = ignoreLayout;
        if (!ignoreLayout)
        {
            Transform.SiblingIndex = 0;
        }
    }

    /// <summary>Shows the device that the player uses now.</summary>
    internal void Refresh()
    {
        if (Type is null)
        {
            return;
        }

        var keys = GamePad.IsGamepadInHand ? null : GamePad.GetKeyBindings(Type);
        _cap.Object.ActiveSelf = keys is not null;
        _iconImage.Object.ActiveSelf = keys is null;
        if (keys is null)
        {
            _iconImage.SetGamePadIconImage(Type);
            return;
        }

        _key.Content = keys[0];
        var width = MathF.Max(Size, _key.PreferredWidth + 18);
        _layout.Width = new LayoutSize(width);
        RectTransform.SetSize(Axis.Horizontal, width);
    }
}
