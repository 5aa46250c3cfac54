namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What a run needs of the game outside: the tables, what the player owns, and what was chosen for the run.</summary>
public sealed class DungeonPageModel(GameModel game)
{
    public MasterRepository Masters => game.Masters;

    public DungeonModel DungeonModel => game.DungeonModel;

    public ItemModel ItemModel => game.ItemModel;

    public ItemGuideModel ItemGuideModel => game.ItemGuide;

    public OptionModel OptionModel => game.OptionModel;

    public GalleryModel GalleryModel => game.GalleryModel;

    /// <summary>A new run grows from it.</summary>
    public int Seed { get; set; } = Environment.TickCount;

    public int SelectedDungeonMasterId { get; set; }

    public int SelectedCharacterMasterId { get; set; }

    public int SelectedFloorNumber { get; set; } = 1;

    public int PlayerLevel { get; set; } = 1;

    public bool IsBoosting { get; set; }

    /// <summary>What comes along from home, as it was when the run was chosen.</summary>
    public Item[] BaggageItems { get; set; } = [];

    public int[] EquippedItemIds { get; set; } = [];

    public ItemMaster? EquippedHeadgear { get; set; }

    public GiftMaster? GetDungeonReward(int characterMasterId, int dungeonMasterId, int floorNumber) =>
        DungeonModel.GetDungeonReward(characterMasterId, dungeonMasterId, floorNumber);

    public void OpenDungeonReward(int giftMasterId) => DungeonModel.OpenDungeonReward(giftMasterId);
}
