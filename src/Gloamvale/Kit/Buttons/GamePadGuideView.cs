using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>Shows which key presses a control, or which button of the gamepad while the player holds one.</summary>
public sealed class GamePadGuideView : CommonView
{
    private const float Size = 38;

    private static readonly GamePad.MenuButton Confirm = new(GamePad.ButtonType.A);

    private readonly LayoutElement _layout = new() { Width = new LayoutSize(Size), Height = new LayoutSize(Size) };
    private readonly Image _iconImage;
    private readonly Panel _cap;
    private readonly Text _key;
    private GamePad.ButtonBase? _shown;
    private bool _ignoresLayout;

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
        Type = _shown = type;
        Refresh();
    }

    /// <summary>Stands on a corner of the control, or in front of its label.</summary>
    public void SetLayout(bool ignoreLayout)
    {
        _layout.IgnoreLayout = _ignoresLayout = ignoreLayout;
        if (ignoreLayout)
        {
            Object.AddComponent(new Badge());
        }
        else
        {
            Transform.SiblingIndex = 0;
        }
    }

    /// <summary>Shows what presses the control now, on the device that the player uses.</summary>
    internal void Refresh()
    {
        FollowSelection();
        var keys = _shown is null || GamePad.IsGamepadInHand ? null : GamePad.GetKeyBindings(_shown);
        _cap.Object.ActiveSelf = keys is not null;
        _iconImage.Object.ActiveSelf = _shown is not null && keys is null;
        _layout.IgnoreLayout = _ignoresLayout || _shown is null;
        if (keys is null)
        {
            if (_shown is not null)
            {
                _iconImage.SetGamePadIconImage(_shown);
            }

            return;
        }

        _key.Content = keys[0];
        var width = MathF.Max(Size, _key.PreferredWidth + 18);
        _layout.Width = new LayoutSize(width);
        RectTransform.SetSize(Axis.Horizontal, width);
    }

    /// <summary>
    /// The key that confirms presses what is selected: it stands on the golden button while that is selected, and on no other
    /// button meanwhile. A list's row leads on like the golden button does.
    /// </summary>
    private void FollowSelection()
    {
        var window = Object.GetComponentInParent<DialogBase>();
        var selected = window is { IsLoaded: false } ? window.FirstSelected?.Object : Object.World.Events.Selected;
        if (selected is null || selected.GetComponentInParent<DialogBase>() != window)
        {
            return;
        }

        _shown =
            selected == Object.Parent ? (ButtonFrame.IsGolden(selected) ? Confirm : Type) :
            Confirm.Equals(Type) && selected.GetComponentInParent<ISelectionLeader>() is null ? null :
            Type;
    }
}
