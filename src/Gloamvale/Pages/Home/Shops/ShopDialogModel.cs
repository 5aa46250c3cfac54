using GeneratedCommon.Common;
using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The shop that sells for gold.</summary>
public sealed partial class ShopDialogModel(ShopModel shopModel, int characterMasterId) : ShopDialogModelBase(shopModel, characterMasterId)
{
    [BindableProperty] public partial ShopContentModel[] ContentModels { get; private set; } = [];

    protected override void List(IEnumerable<ShopMaster> entries) => ContentModels = CreateGoldShopContentModels(entries);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        ShopModel.BaggageItems.Changed.Subscribe(_ => OnPropertyChanged(nameof(BaggageCount))).AddTo(Disposables);
    }
}
