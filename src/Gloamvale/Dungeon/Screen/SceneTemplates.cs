using PvCommon.UI.Controls;

namespace InGame;

/// <summary>The templates of the dungeon's scene that are made by code.</summary>
public static class SceneTemplates
{
    /// <summary>What lies on the ground.</summary>
    public const string GroundLayer = "Background";

    /// <summary>Darkness covers characters too, but not what flies before everything.</summary>
    public const string LightLayer = "Light";

    /// <summary>Makes them known to the asset registry.</summary>
    public static void Register()
    {
        Add(BundlePath.GetMapLayer(), () => new QuadMeshRenderer { SortingLayerName = GroundLayer });
        Add(BundlePath.GetMapChipPrefab(), () => new SpriteRenderer { SortingLayerName = GroundLayer, SortingOrder = 1 });
        AssetBundleAssetLoader.Add(new Template(BundlePath.GetSpotlightLayer(), () => new QuarnObject("SpotlightLayer")));
        AssetBundleAssetLoader.Add(new Template(BundlePath.GetItemLayer(), () =>
        {
            var layer = new QuarnObject("ItemLayer");
            layer.AddComponent(new ListView { ContentPrefab = FieldItemContent.Template });
            return layer;
        }));
        AssetBundleAssetLoader.Add(new Template(
            BundlePath.GetMinimapLayer(), () => new QuarnObject("MinimapLayer", RectTransform.At(Alignment.UpperLeft, 0, 0))));
    }

    private static void Add(string path, Func<QuarnBehaviour> create) => AssetBundleAssetLoader.Add(new Template(path, () =>
    {
        var template = new QuarnObject(Path.GetFileName(path));
        template.AddComponent(create());
        return template;
    }));
}
