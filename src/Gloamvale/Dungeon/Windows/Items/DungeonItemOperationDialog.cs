using InGame;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonItemOperationDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows an item and answers with what the player wants to do with it.</summary>
public sealed class DungeonItemOperationDialog : ResultDialogBase<DungeonItemOperationDialogModel, ItemActionType>
{
    private readonly CommonButton _use;
    private readonly CommonButton _throw;
    private readonly CommonButton _putOrTake;
    private readonly CommonButton _exchange;
    private readonly CommonButton _identify;
    private readonly CommonButton _decide;

    public DungeonItemOperationDialog(DialogFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => Model.Thumbnail, model => thumbnail.DataContext = model);
        Show(() => Model.ItemName, name => frame.Title = name);
        Show(() => Model.ItemDescription, frame.AddText(alignment: Alignment.UpperCenter));
        var effects = frame.AddBox();
        Show(() => Model.ComparisonText, text =>
        {
            effects.Content = text;
            effects.Object.Parent!.ActiveSelf = text.Length > 0;
        });

        _use = frame.AddButton("", GamePad.ButtonType.A, () => Close(ItemActionType.Use));
        var handling = frame.AddButtonRow();
        _throw = handling.Add("", GamePad.ButtonType.RB, () => Close(ItemActionType.Throw));
        _putOrTake = handling.Add("", GamePad.ButtonType.LB, () => Close(Model.IsPutting ? ItemActionType.Take : ItemActionType.Put));
        var others = frame.AddButtonRow();
        _exchange = others.Add(Terms.Exchange, GamePad.ButtonType.Y, () => Close(ItemActionType.Exchange));
        _identify = others.Add("", GamePad.ButtonType.RT, () => Close(ItemActionType.Identify));
        _decide = frame.AddButton("", GamePad.ButtonType.X, () => Close(ItemActionType.Use));
        var close = frame.AddCloseButton(Close);
        Show(() => Model.IsPutting ? TermDefinition.Common.Close : TermDefinition.Common.Back, label => close.Label = label);
        Show(() => Model, ShowCommands);
    }

    private void ShowCommands(DungeonItemOperationDialogModel model)
    {
        foreach (var button in (CommonButton[])[_use, _throw, _putOrTake])
        {
            button.IsVisible = !model.IsConfirmation;
        }

        _use.Label = GetUseLabel(model);
        _use.Interactable = model.CanUse;
        _throw.Label = model.Item.IsArrow ? TermDefinition.Common.Shoot : TermDefinition.Common.Throw;
        _throw.Interactable = model.CanThrow;
        _putOrTake.Label = model.IsPutting ? TermDefinition.Common.PickUp : TermDefinition.Common.Put;
        _exchange.IsVisible = !model.IsConfirmation && model.CanExchangeItem;
        _identify.IsVisible = !model.IsConfirmation && model.IdentifyCount > 0;
        _identify.Label = string.Format(Terms.Identify, model.IdentifyCount);
        _decide.IsVisible = model.IsConfirmation;
        _decide.Label = model.Mode == DungeonItemOperationMode.RedrawBonusAbility
            ? Terms.RedrawBonusAbility
            : TermDefinition.Common.Decide;

        var golden = model switch
        {
            { IsConfirmation: true } => _decide,
            { CanUse: true } => _use,
            { Item.Type: ItemCategoryType.Feed, CanThrow: true, IsPutting: false } => _throw,
            _ => _putOrTake,
        };
        golden.SetLook(ButtonLook.Golden);
    }

    private static string GetUseLabel(DungeonItemOperationDialogModel model) => model.Item.Type switch
    {
        _ when model.Item.CanEquip => model.IsEquipped ? TermDefinition.Common.RemoveEquipment : TermDefinition.Common.Equipment,
        ItemCategoryType.Food => TermDefinition.Common.Food,
        ItemCategoryType.Potion => TermDefinition.Common.Drink,
        ItemCategoryType.Magic => TermDefinition.Common.Magic,
        ItemCategoryType.Wand => TermDefinition.Common.Wand,
        _ => TermDefinition.Common.Use,
    };
}
