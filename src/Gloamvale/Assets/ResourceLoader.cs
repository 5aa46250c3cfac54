namespace InGame;

/// <summary>Loads the pictures of items.</summary>
public static class ResourceLoader
{
    private const string FloorItemAtlas = "Images/Floor/itemset_00";

    /// <summary>A white square for what has no picture.</summary>
    public static Sprite LoadDummySprite() => AssetBundleAssetLoader.Load<Sprite>("Images/white");

    /// <summary>The picture of any item of a category, as it lies on the floor.</summary>
    public static Sprite LoadItemIconSprite(ItemCategoryType type)
    {
        var name = $"itemset_00_{(int)type}";
        return Array.Find(AssetBundleAssetLoader.LoadAll<Sprite>(FloorItemAtlas), sprite => sprite.Name == name) ?? LoadDummySprite();
    }

    /// <summary>The item's own picture.</summary>
    public static Sprite LoadItemIconSprite(ItemCategoryType itemType, int imageId) =>
        GetItemIconPath(itemType, imageId) is { } path && AssetBundleAssetLoader.IsContains(path)
            ? AssetBundleAssetLoader.Load<Sprite>(path)
            : LoadDummySprite();

    /// <summary>The name of an item's own picture, or null for a category without pictures.</summary>
    public static string? GetItemIconPath(ItemCategoryType itemType, int imageId)
    {
        var name = itemType switch
        {
            ItemCategoryType.Weapon => "sword",
            ItemCategoryType.Shield => "shield",
            ItemCategoryType.Arrow => "arrow",
            ItemCategoryType.Food => "bread",
            ItemCategoryType.Potion => "potion",
            ItemCategoryType.Magic => "scroll",
            ItemCategoryType.Wand => "rod",
            ItemCategoryType.Gold => "gold",
            ItemCategoryType.Accessory => "ring",
            ItemCategoryType.Crystal => "crystal",
            ItemCategoryType.ExpeditionTicket => "ticket",
            ItemCategoryType.Headgear => "headgear",
            ItemCategoryType.Feed => "meat",
            ItemCategoryType.Medal => "medal",
            _ => null,
        };
        return name is null ? null : $"Images/Item/{name}_{imageId:D2}";
    }
}
