namespace InGame;

/// <summary>The layers that a floor's scene is made of; they go when the floor is left.</summary>
public static class LayerManager
{
    public const string Map = "Map Layer";
    public const string Minimap = "Minimap Layer";
    public const string Spotlight = "Spotlight Layer";
    public const string Item = "Item Layer";

    private static readonly Dictionary<string, QuarnObject> Layers = [];

    public static void CreateAllLayer(params ReadOnlySpan<LayerData> layers)
    {
        foreach (var layer in layers)
        {
            CreateLayer(layer);
        }
    }

    public static void CreateLayer(LayerData data)
    {
        var layer = AssetBundleAssetLoader.Load<Template>(data.PrefabPath).Instantiate();
        layer.Transform.SetParent(data.Root, worldPositionStays: false);
        Layers[data.Name] = layer;
    }

    public static QuarnObject GetLayer(string name) => Layers[name];

    public static void RemoveAllLayer()
    {
        foreach (var layer in Layers.Values)
        {
            layer.Destroy();
        }

        Layers.Clear();
    }

    /// <param name="Name">What the layer is found by.</param>
    /// <param name="Root">Where it hangs.</param>
    /// <param name="PrefabPath">The asset name of its template.</param>
    public readonly record struct LayerData(string Name, Transform Root, string PrefabPath);
}
