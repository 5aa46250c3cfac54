using System.Numerics;
using InGame;

namespace Pelvane.Gloamvale.Pages;

/// <summary>A painted place that fills the screen. It lies in the world, since the interface would hide the figures on it.</summary>
internal static class Backdrop
{
    private const float PixelsPerUnit = 100;

    public static Sprite LoadPicture(string name, bool isDay) => AssetBundleAssetLoader.Load<Sprite>(BundlePath.GetBackgroundImagePath(name, isDay));

    /// <summary>Makes an object that shows the picture and takes the figures. Whoever made it destroys it.</summary>
    public static QuarnObject Create(string name, bool isDay)
    {
        // A run leaves the camera at the hero.
        Camera.Main?.Transform.Position = Vector3.Zero;
        var place = new QuarnObject(name);
        var picture = new QuarnObject("Picture", new Transform(), place);
        picture.AddComponent(new SpriteRenderer { Sprite = LoadPicture(name, isDay), SortingLayerName = "Background" });
        picture.Transform.LocalScale = new Vector3(PixelsPerUnit);
        return place;
    }
}
