/*
 * Lets the player page through characters, compare each with the one who goes at present, and
 * answer with a choice. The constructor builds the window once and binds its parts to the model
 * with Show, so the arrows only change the model's selection and the parts follow. IsLocked and
 * IsBase steer the button at the bottom, which either tells how to unlock the character or closes
 * the dialog with it. The change itself is left to whoever receives the CharacterSelectionResult.
 */
using System.Globalization;
using Choice = Pelvane.Gloamvale.Pages.Home.CharacterSelectionResult;
using Terms = Pelvane.Gloamvale.TermDefinition.CharacterSelectionDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows one character at a time, and answers who goes, or whose headgear the player wants to change.</summary>
public sealed class CharacterSelectionDialog : ResultDialogBase<CharacterSelectionDialogModel, CharacterSelectionResult>
{
    private const float PictureSize = 216;
    private const float ArrowWidth = 64;

    public CharacterSelectionDialog(DialogFrame frame)
    {
        Show(() => Selected?.CharacterName ?? "", name => frame.Title = name);
        var pictures = frame.Body.AddLine("Pictures", spacing: 10, Alignment.MiddleCenter);
        AddArrow(pictures, "Previous character", "Images/UI/icon_back", GamePad.DPadButtonType.Left, () => Model.CanSelectPrev, () => Model.SelectPrevCharacter());
        AddPortrait(pictures);
        AddFigure(pictures);
        AddArrow(pictures, "Next character", "Images/UI/icon_next", GamePad.DPadButtonType.Right, () => Model.CanSelectNext, () => Model.SelectNextCharacter());
        Show(() => Selected?.Description ?? Terms.ThereAreNoSelectableCharacters, Reserve(frame.AddText(alignment: Alignment.MiddleCenter), lines: 3));

        var values = frame.AddValues();
        Show(() => Compare(static master => master.InitialHp), values.Add(TermDefinition.AdventureResultDetailDialog.HP));
        Show(() => Compare(static master => master.Power), values.Add(TermDefinition.AdventureResultDetailDialog.Power));
        Show(() => Compare(static master => master.ItemMaxCount), values.Add(Terms.ItemMaxCount));
        Show(() => Compare(static master => master.CrystalMaxCount), values.Add(Terms.CrystalMaxCount));
        var trait = Reserve(frame.AddText(alignment: Alignment.MiddleCenter), lines: 2);
        Show(() => string.Format(Terms.AbilityFormat, Selected?.Ability?.GetAbilityText(isDetail: true) ?? TermDefinition.Common.None), trait);

        var others = frame.AddButtonRow();
        var back = others.AddClose(() => Close(Choice.Close()), TermDefinition.Common.Back);
        // Open for whoever is shown, locked or not, since the button's visibility depends only on
        // there being a selection.
        var headgear = others.Add(TermDefinition.Common.Headgear, GamePad.ButtonType.Y, () => Close(Choice.MedalShop(Selected!.Master.Id)));
        var choose = frame.AddButton("", GamePad.ButtonType.A, Choose, ButtonLook.Golden);

        // Left and right turn the pages, so they must not walk between these two.
        back.UIButton.IsNavigable = headgear.UIButton.IsNavigable = false;
        // Locked is asked first, so a locked character reads Unlock even if it is also the base.
        Show(() => IsLocked ? Terms.Unlock : IsBase ? Terms.Choosing : TermDefinition.Common.Change, label => choose.Label = label);
        // Off only for an unlocked character who already goes. A locked one keeps the button on,
        // because pressing it explains how to unlock.
        Show(() => IsLocked || !IsBase, canChoose =>
        {
            choose.Interactable = canChoose;
            choose.SetLook(canChoose ? ButtonLook.Golden : default);
        });
        // With nobody to choose, the message and Back remain. This also hides the two buttons
        // whose handlers take Selected to be present.
        Show(() => Selected is not null, isShown =>
            pictures.ActiveSelf = values.Object.ActiveSelf = trait.Object.ActiveSelf = headgear.IsVisible = choose.IsVisible = isShown);
    }

    private CharacterSelectionContentModel? Selected => Model.SelectedContentModel;

    /// <summary>
    /// The content model defines no equality, so this compares references: Base must be the very
    /// instance that is selected. It is also true when both are null.
    /// </summary>
    private bool IsBase => Selected == Model.BaseAndSelectedContent.Base;

    /// <summary>
    /// False when nobody is selected, so the veil stays off then.
    /// </summary>
    private bool IsLocked => Selected is { IsUnLockd: false };

    /// <summary>Keeps the window's height, and with it the arrows' places, the same for every character.</summary>
    private static Text Reserve(Text text, int lines)
    {
        const float LineHeight = 42;
        (text.FontSize, text.MostLines) = (26, lines);
        // Three lines reserve 3 * 42 = 126 units, whether the text fills them or not.
        text.Object.AddComponent(new LayoutElement { Height = new LayoutSize(lines * LineHeight, lines * LineHeight) });
        return text;
    }

    private void AddArrow(QuarnObject line, string name, string picture, GamePad.DPadButtonType key, Func<bool> canTurn, Action turn)
    {
        var area = line.AddChild(name, new RectTransform(), new Image { Color = Color.Clear }).Object;
        area.AddComponent(new LayoutElement { Width = new LayoutSize(ArrowWidth), Height = new LayoutSize(PictureSize) });
        area.AddChild("Arrow", RectTransform.Fill(), new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>(picture), PreservesAspect = true });
        // Kept out of the navigation because the left and right keys turn the page directly
        // through Bind.
        area.AddComponent(new Button { TintsWhole = true, IsNavigable = false });
        var arrow = area.AddComponent(new CommonButton());
        Show(canTurn, isOn => arrow.Interactable = isOn);
        arrow.Bind(key, turn);
    }

    private void AddPortrait(QuarnObject line)
    {
        var head = ActorHead.AddTo(line, PictureSize);
        // Added beside the head and after it, so that it is drawn over the portrait.
        var veil = head.Object.Parent!.AddChild("Locked", RectTransform.Fill(), new Image { Color = Palette.Ink.WithAlpha(0.7f) }).Object;
        veil.AddChild("Lock", RectTransform.At(Alignment.MiddleCenter, 88, 88), new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_lock") });
        Show(() => IsLocked, isShown => veil.ActiveSelf = isShown);
        Show(() => Selected?.ActorPath, path =>
        {
            // Without a selection the last portrait stays loaded, but the whole line of pictures
            // is hidden then.
            if (path is not null)
            {
                head.Show(path, DramaActorExtensions.FaceType.None);
            }
        });
    }

    private void AddFigure(QuarnObject line)
    {
        var figure = RenderCharacterView.AddTo(line, PictureSize, turnEnabled: true);
        Show(() => Model.RenderCharacter, model =>
        {
            // The former character is taken away before the new model is set, so the view doesn't
            // go on showing somebody who is no longer selected.
            figure.HideCharacter();
            figure.DataContext = model;
        });
    }

    /// <summary>A value of the character that is shown, and how much better or worse it is than that of the one who goes.</summary>
    private string Compare(Func<CharacterMaster, int> read)
    {
        // Both must be there to compare; otherwise the value stays empty.
        if (Model.BaseAndSelectedContent is not ({ } present, { } shown))
        {
            return "";
        }

        var (value, difference) = (read(shown.Master), read(shown.Master) - read(present.Master));
        var color = difference > 0 ? ColorConstants.PositiveColor : ColorConstants.NegativeColor;
        // If the present character has 100, a shown 120 gives "120 (+20)" in the positive colour,
        // 80 gives "80 (-20)" in the negative one, and 100 gives just "100". The format has no
        // part for zero, which is handled before it.
        return difference == 0 ? $"{value}" : $"{value} ({difference.ToString("+#;-#;", CultureInfo.InvariantCulture).ToRichText(color)})";
    }

    private void Choose()
    {
        if (IsLocked)
        {
            // The character's own message wins over the formatted condition, so a locked character
            // needs at least one of them. The dialog stays open beneath, and nothing is chosen.
            FireAndForget(Group.ShowAsync(Selected!.Master.UnlockMessage ?? Selected.Master.UnlockCondition!.Format()));
        }
        else
        {
            Close(Choice.ChangeCharacter(Selected!.Master.Id));
        }
    }
}
