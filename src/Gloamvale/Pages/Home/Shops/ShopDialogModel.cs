using GeneratedCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The shop that sells for gold.</summary>
public sealed class ShopDialogModel(ShopModel shopModel, int characterMasterId) : ShopDialogModelBase(shopModel, characterMasterId)
{
    public ShopContentModel[] ContentModels { get; private set => SetProperty(ref field, value); } = [];

    protected override void List(IEnumerable<ShopMaster> entries) => ContentModels = CreateGoldShopContentModels(entries);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        ShopModel.BaggageItems.Changed.Subscribe(_ => OnPropertyChanged(nameof(BaggageCount))).AddTo(Disposables);
    }
}
