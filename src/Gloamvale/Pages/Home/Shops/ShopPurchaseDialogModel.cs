/*
 * Takes the first reward of a shop entry and prepares what a purchase dialog shows of it: texts,
 * the player's balances and a picture. The constructor settles the picture once, by item type, as
 * a dressed character or a thumbnail, while the balances and CanEquip are read from the other
 * models at each access.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>One entry of a shop, before the player buys it.</summary>
public sealed class ShopPurchaseDialogModel
{
    private readonly ItemModel _itemModel;
    private readonly ShopModel _shopModel;
    private readonly RewardItem _item;

    public ShopPurchaseDialogModel(MasterRepository masters, ItemModel itemModel, ShopModel shopModel, int shopMasterId, int characterMasterId)
    {
        (_itemModel, _shopModel) = (itemModel, shopModel);
        Master = masters.GetShop(shopMasterId)!;
        // Only the first reward stands for the entry; First throws if there is none.
        _item = Master.GetRewardItems().First();
        var item = _item.ItemMaster!;
        switch (item.Type)
        {
            case ItemCategoryType.Headgear:
                // A hat is shown on the character found by the hat's own id, not on
                // characterMasterId. Without such a character both RenderCharacter and Thumbnail
                // stay null.
                RenderCharacter = itemModel.TryGetCharacterMaster(item.Id, out var wearer) ? Dress(wearer, headgear: item) : null;
                break;
            case ItemCategoryType.Weapon:
                RenderCharacter = Dress(masters.GetCharacter(characterMasterId)!, weapon: item);
                break;
            case ItemCategoryType.Shield:
                RenderCharacter = Dress(masters.GetCharacter(characterMasterId)!, shield: item);
                break;
            default:
                Thumbnail = new ItemThumbnailContentModel(item.Type, item.ImageId, IsCursed: false, IsEquipped: false);
                break;
        }
    }

    public ShopMaster Master { get; }

    public string Name => _item.GetDisplayName();

    public string NameWithColor => _item.GetDisplayNameWithColor();

    public string Description => _item.ItemMaster!.Description;

    public int Gold => _itemModel.Gold.Item;

    public int Medal => _itemModel.Medal.Item;

    /// <summary>The picture of what can't be worn.</summary>
    public ItemThumbnailContentModel? Thumbnail { get; }

    /// <summary>Somebody who tries the goods on.</summary>
    public RenderCharacterViewModel? RenderCharacter { get; }

    public bool CanEquip => _shopModel.CanEquipShopItem(Master);

    public string GetAbilityEffectText() => AbilityTextFormatter.GetEffectText(_item.ItemMaster);

    /// <summary>
    /// Slots left out are passed as null, so only the item on offer is put on.
    /// </summary>
    private static RenderCharacterViewModel Dress(CharacterMaster character, ItemMaster? weapon = null, ItemMaster? shield = null, ItemMaster? headgear = null) =>
        new(character.ImageId, weapon, shield, headgear, InitialRenderCharacterState.None);
}
