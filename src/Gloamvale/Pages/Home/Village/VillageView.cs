using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The village's picture. It is a sprite of the world, since the canvas would hide the figures.</summary>
internal sealed class VillageView : CommonView
{
    private QuarnObject? _village;

    protected override void StartInternal()
    {
        base.StartInternal();
        _village = new QuarnObject("Village");
        _village.Transform.LocalScale = new Vector3(100, 100, 1);
        _village.AddComponent(new SpriteRenderer { Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/Background/home"), SortingLayerName = "Background" });
    }

    protected override void OnDestroyInternal()
    {
        _village?.Destroy();
        base.OnDestroyInternal();
    }
}
