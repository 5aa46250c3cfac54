namespace Pelvane.Gloamvale;

/// <summary>Finds the help that explains an item.</summary>
public sealed class ItemGuideModel : ChildModelBase
{
    public ReadDramaModel ReadDrama => Parent.ReadDramaModel;

    public ItemGuideMaster? GetItemGuideMaster(int masterId) => Masters.GetItemGuide(masterId);

    /// <summary>All that there is to say: on the item's category, the last entry first, then on the item itself.</summary>
    public ItemGuideMaster[] MatchAll(ItemMaster itemMaster)
    {
        ItemGuideMaster[] guides = [.. Masters.ItemGuides.Where(guide => guide.IsValid)];
        return
        [
            .. guides.Where(guide => guide.Condition is ItemGuideConditionCategory condition && condition.ItemCategory == itemMaster.Type).Reverse(),
            .. guides.Where(guide => guide.Condition is ItemGuideConditionMasterId { ItemMasterIds: { } ids } && ids.Contains(itemMaster.Id)),
        ];
    }
}
