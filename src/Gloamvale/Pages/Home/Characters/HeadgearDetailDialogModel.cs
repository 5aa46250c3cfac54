namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A headgear, tried on by a character.</summary>
public sealed class HeadgearDetailDialogModel(MasterRepository masters, ItemMaster itemMaster, int characterMasterId)
{
    public string Name => itemMaster.GetDisplayName(0);

    public string Description => itemMaster.Description;

    public ItemThumbnailContentModel Thumbnail => new(itemMaster.Type, itemMaster.ImageId, IsCursed: false, IsEquipped: false);

    public RenderCharacterViewModel? RenderCharacter { get; } = itemMaster.Type == ItemCategoryType.Headgear
        ? new(masters.GetCharacter(characterMasterId)!.ImageId, null, null, itemMaster, InitialRenderCharacterState.None)
        : null;

    public string GetAbilityEffectText() => AbilityTextFormatter.GetEffectText(itemMaster);
}
