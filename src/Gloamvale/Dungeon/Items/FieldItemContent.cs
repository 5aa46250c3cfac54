/*
 * Draws one floor item as a sprite that follows its FieldItemContentModel. The constructor binds
 * item, position, visibility and sorting layer, AwakeInternal attaches the renderer, and
 * StartInternal sets the scale.
 */
using System.Globalization;
using PvCommon;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Shows an item that lies on the floor.</summary>
public sealed class FieldItemContent : CommonView, IDataContextType
{
    private const string Sheet = "Images/Floor/itemset_00";
    private const float Size = 0.5f;

    private readonly SpriteRenderer _itemIconSpriteRenderer = new();

    public FieldItemContent()
    {
        Show(() => ViewModel.Item, SetItem);
        Show(() => ViewModel.Position, position => Transform.Position = position);
        Show(() => ViewModel.Visible, isVisible => Object.ActiveSelf = isVisible);
        Show(() => ViewModel.SortingLayerName, name => _itemIconSpriteRenderer.SortingLayerName = name);
    }

    /// <summary>What the floor's list makes its views from.</summary>
    public static Template Template { get; } =
        Template.For("Prefabs/FieldItem", () => new QuarnObject("FieldItem").AddComponent(new FieldItemContent()));

    public Type DataContextType => typeof(FieldItemContentModel);

    private FieldItemContentModel ViewModel => (FieldItemContentModel)DataContext!;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddComponent(_itemIconSpriteRenderer);
    }

    /// <summary>The list has brought its new view to scale 1 by now.</summary>
    protected override void StartInternal()
    {
        base.StartInternal();
        // The map's scale must be set before ScaleBy, because assigning it afterwards would
        // overwrite the effect of Size.
        Transform.LocalScale = Utils.GetMapChipScale();
        Object.ScaleBy(Size);
    }

    private void SetItem(DungeonItem item)
    {
        // The sprite depends on the category alone, so two different potions look the same here.
        // Category number 3 would pick "itemset_00_3"; a name that the sheet lacks does not throw,
        // as FirstOrDefault is used.
        var category = ((int)item.Type).ToString(CultureInfo.InvariantCulture);
        _itemIconSpriteRenderer.Sprite =
            AssetBundleAssetLoader.LoadAll<Sprite>(Sheet).FirstOrDefault(sprite => sprite.Name == $"itemset_00_{category}");
    }
}
