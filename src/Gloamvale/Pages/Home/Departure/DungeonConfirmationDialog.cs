using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;
using Navigation = Pelvane.Gloamvale.Pages.Home.SelectDungeonNavigationType;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonConfirmationDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The last window before a run: who goes, and with what. It lets nobody go who carries more than the dungeon admits.</summary>
public sealed class DungeonConfirmationDialog
    : ResultDialogBase<DungeonConfirmationDialogModel, DungeonSelectionResult>, IDialogUser, IAudioConsumer
{
    private const float PictureSize = 192;

    public DungeonConfirmationDialog(DialogFrame frame)
    {
        Show(() => Model.DungeonName, name => frame.Title = name);
        AddCharacter(frame.Body.AddLine("Character", spacing: 24));

        var count = frame.AddHeading("");
        Show(() => Model.BringingItemCountText, count);
        Show(() => Model.IsOverCapacity ? Palette.Red : Palette.Muted, color => count.Color = color);
        var list = frame.AddList(static row => new DungeonConfirmationItemContent(row));
        list.IsOptional = true;
        var chosen = -1;
        Show(() => Model.ContentModels, rows =>
        {
            // After a change to an item, keys go on from the same place.
            list.FirstModel = rows.ElementAtOrDefault(Math.Min(chosen, rows.Length - 1));
            list.View.DataContext = rows;
        });
        Show(() => Model.ContentModels is [] ? TermDefinition.Common.NoItemsFoundMessage : "", list.Placeholder);
        list.View.ItemClicked.Subscribe<DungeonConfirmationItemContentModel>(row =>
        {
            chosen = Array.IndexOf(Model.ContentModels, row);
            FireAndForget(OperateAsync(row));
        });

        frame.AddText(Terms.GoDungeon, Alignment.UpperCenter);

        var others = frame.AddButtonRow();
        others.AddClose(() => Leave(Navigation.Back), TermDefinition.Common.Back);
        others.Add(Terms.OpenStoreHouse, GamePad.ButtonType.X, () => Leave(Navigation.StoreHouse));
        var ok = frame.AddButton("", GamePad.ButtonType.Y, () => FireAndForget(DepartAsync()), ButtonLook.Golden);
        Show(() => Model.TryStartFromCheckpoint(out _) ? TermDefinition.Common.Confirmation : TermDefinition.Common.Decide, label => ok.Label = label);
    }

    private void AddCharacter(QuarnObject line)
    {
        var figure = RenderCharacterView.AddTo(line, PictureSize, turnEnabled: true);
        Show(() => Model.RenderCharacter, model => figure.DataContext = model);
        var column = line.AddWide("Texts", new VerticalLayoutGroup { Spacing = 6 }).Object;
        column.AddChild("Header", new RectTransform(), new Text { Content = Terms.SelectedCharacter, FontSize = 26, Color = Palette.Muted, MostLines = 1 });
        Show(() => Model.CharacterName, column.AddChild("Name", new RectTransform(), new Text { FontSize = 36, IsBold = true, MostLines = 1 }));
        ButtonFrame.Add(column, TermDefinition.Common.Change, new CommonButton()).Bind(GamePad.ButtonType.RB, () => Leave(Navigation.CharacterSelection));
    }

    private void Leave(Navigation way, int floorNumber = 1, int playerLevel = 1) => Close(new(way, floorNumber, playerLevel));

    private async Task DepartAsync()
    {
        var way = !Model.IsOverCapacity ? Navigation.GoForward
            : Model.BringingItemMaxCount == 0 && Model.StorehouseFreeSpace >= Model.ContentModels.Length ? await Group.OfferStorehouseAsync(Model.MoveAllBaggageItems)
            : await Group.OfferSortingAsync();
        if (way == Navigation.GoForward)
        {
            await GoForwardAsync();
        }
        else if (way == Navigation.MyBag)
        {
            Leave(Navigation.MyBag);
        }
    }

    private async Task GoForwardAsync()
    {
        if (!Model.TryStartFromCheckpoint(out var checkpoint))
        {
            Leave(Navigation.GoForward, playerLevel: Model.PlayerInitialLevel);
            return;
        }

        switch (await Group.ShowAsync<bool?>(this.Dialogs.CreateDungeonCheckpoint(Model.DungeonMasterId, checkpoint), NavigationToken))
        {
            case true:
                Leave(Navigation.GoForward, checkpoint.FloorNumber, checkpoint.StartPlayerLevel);
                break;
            case false:
                Leave(Navigation.GoForward);
                break;
        }
    }

    private async Task OperateAsync(DungeonConfirmationItemContentModel row)
    {
        var item = row.Item;
        var operation = this.Dialogs.CreateHomeItemOperation(item, item.KnownItemMaster.Type.CanEquip(), row.IsEquiped, ItemStorageType.Baggage);
        switch (await Group.ShowAsync<HomeItemOperationResultType>(operation, NavigationToken))
        {
            case HomeItemOperationResultType.Equip when item.IsCursed:
                await Group.RefuseAsync(TermDefinition.HomePage.CursedItemsCanNotBeEquipped);
                break;
            case HomeItemOperationResultType.Equip:
                Model.Equip(item);
                break;
            case HomeItemOperationResultType.Sell when await Group.ShowAsync<bool>(this.Dialogs.CreateHomeItemSelling([item]), NavigationToken):
                this.Play(SoundEffects.EffectMoneyCheckOut);
                Model.SellItem(item.Id);
                break;
            case HomeItemOperationResultType.Move when await HomeItemSelectionDialog.MoveItemToStorehouseAsync(Model.ItemModel, this, [item.Id]):
                Model.Invalidate();
                this.Play(SoundEffects.SystemMoveItem);
                break;
        }
    }
}
