using InGame;

namespace Pelvane.Gloamvale.UI;

/// <summary>Puts the game's pictures on images. What has no picture is hidden.</summary>
public static class ImageExtensions
{
    private const string GamePadIconAtlas = "Images/UI/Switch/GamePadIconAtlas";

    private static readonly Dictionary<GamePad.ButtonBase, int> BtnTable = new()
    {
        [new GamePad.MenuButton(GamePad.ButtonType.A)] = 0,
        [new GamePad.MenuButton(GamePad.ButtonType.B)] = 1,
        [new GamePad.MenuButton(GamePad.ButtonType.X)] = 2,
        [new GamePad.MenuButton(GamePad.ButtonType.Y)] = 3,
        [new GamePad.MenuButton(GamePad.ButtonType.LB)] = 4,
        [new GamePad.MenuButton(GamePad.ButtonType.RB)] = 5,
        [new GamePad.MenuButton(GamePad.ButtonType.Back)] = 6,
        [new GamePad.MenuButton(GamePad.ButtonType.Start)] = 7,
        [new GamePad.MenuButton(GamePad.ButtonType.LT)] = 8,
        [new GamePad.MenuButton(GamePad.ButtonType.RT)] = 9,
        [new GamePad.DPadButton(GamePad.DPadButtonType.Up)] = 100,
        [new GamePad.DPadButton(GamePad.DPadButtonType.Right)] = 101,
        [new GamePad.DPadButton(GamePad.DPadButtonType.Down)] = 102,
        [new GamePad.DPadButton(GamePad.DPadButtonType.Left)] = 103,
    };

    private static readonly (GamePad.ButtonBase, GamePad.ButtonBase)[] SwappedPairs =
    [
        (new GamePad.MenuButton(GamePad.ButtonType.A), new GamePad.MenuButton(GamePad.ButtonType.B)),
        (new GamePad.MenuButton(GamePad.ButtonType.X), new GamePad.MenuButton(GamePad.ButtonType.Y)),
        (new GamePad.InGameButton(GamePad.InGameButtonType.InGameAttack), new GamePad.InGameButton(GamePad.InGameButtonType.InGameDash)),
        (new GamePad.InGameButton(GamePad.InGameButtonType.InGameItem), new GamePad.InGameButton(GamePad.InGameButtonType.InGameTurn)),
    ];

    static ImageExtensions()
    {
        foreach (var type in Enum.GetValues<GamePad.InGameButtonType>())
        {
            BtnTable[new GamePad.InGameButton(type)] = (int)type;
        }
    }

    public static void SetSprite(this Image? image, Sprite? sprite, bool setNativeSize = false)
    {
        if (!image.Exists())
        {
            return;
        }

        image.Sprite = sprite;
        image.Object.ActiveSelf = sprite is not null;
        if (sprite is not null && setNativeSize)
        {
            image.SetNativeSize();
        }
    }

    public static void SetSprite(this Image? image, IEnumerable<Sprite> sprites, string name, bool setNativeSize = false) =>
        image.SetSprite(sprites.FirstOrDefault(sprite => sprite.Name == name), setNativeSize);

    public static void SetHeaderCharacterImage(this Image? image, int imageId) => image.Load(BundlePath.GetHeaderCharacterImagePath(imageId));

    public static void SetGalleryThumbnailImage(this Image? image, int imageId) =>
        image.SetSprite(LoadAll(BundlePath.GetGalleryThumbnailImagePath()), $"{imageId:D3}");

    public static void SetDungeonTypeImage(this Image? image, DungeonType type) => image.Load(BundlePath.GetDungeonTypeImagePath(type));

    public static void SetExpeditionImage(this Image? image, int imageId, bool isDay) => image.Load(BundlePath.GetExpeditionImagePath(imageId, isDay));

    public static void SetThumbnailImage(this Image? image, int imageId) => image.Load(BundlePath.GetThumbnailImagePath(imageId), setNativeSize: true);

    /// <param name="image">The image.</param>
    /// <param name="imageName">The image name of the trap's record.</param>
    public static void SetTrapImage(this Image? image, string imageName) => image.Load($"Images/Trap/trap_{imageName}");

    /// <summary>The sign of a gamepad's button.</summary>
    public static void SetGamePadIconImage(this Image? image, GamePad.ButtonBase button)
    {
        if (BtnTable.TryGetValue(GamePad.IsSwapButtons ? GetSwapped(button) : button, out var index))
        {
            image.SetSprite(LoadAll(GamePadIconAtlas), $"{index:D5}");
        }
        else
        {
            Log.Warning($"IconImage Key not found! {button}");
        }
    }

    /// <summary>The signs of the face buttons follow the buttons that confirm and cancel.</summary>
    private static GamePad.ButtonBase GetSwapped(GamePad.ButtonBase button)
    {
        foreach (var (one, other) in SwappedPairs)
        {
            if (button.Equals(one) || button.Equals(other))
            {
                return button.Equals(one) ? other : one;
            }
        }

        return button;
    }

    private static void Load(this Image? image, string path, bool setNativeSize = false) =>
        image.SetSprite(AssetBundleAssetLoader.IsContains(path) ? AssetBundleAssetLoader.Load<Sprite>(path) : null, setNativeSize);

    private static Sprite[] LoadAll(string path) => AssetBundleAssetLoader.IsContains(path) ? AssetBundleAssetLoader.LoadAll<Sprite>(path) : [];
}
