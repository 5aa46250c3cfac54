namespace Pelvane.Gloamvale.Pages;

/// <summary>A gift, and who gives it.</summary>
/// <param name="masters">Has the portraits.</param>
/// <param name="gift">The gift.</param>
public sealed class OneTimeGiftItemDialogModel(MasterRepository masters, GiftMaster gift)
{
    public string Name => gift.Name;

    public GiftItemContentModel[] Items { get; } = Array.ConvertAll(gift.Items, static item => new GiftItemContentModel(item));

    /// <summary>Whether any of it goes to the storehouse. Money, tickets and hats don't.</summary>
    public bool FillsStorehouse => gift.Items.Any(static item =>
        item.ItemMaster!.Type is not (ItemCategoryType.Gold or ItemCategoryType.Medal or ItemCategoryType.ExpeditionTicket or ItemCategoryType.Headgear));

    public GiftGuideInfo GuideInfo => gift.GiftGuideInfo ?? throw new InvalidOperationException($"Gift {gift.Id} has nobody who gives it.");

    public string ActorPath => GuideInfo.Actor!.GetPortraitPath(masters.DramaSettingMaster);
}
