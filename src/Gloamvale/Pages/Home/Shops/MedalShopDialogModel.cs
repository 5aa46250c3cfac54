using GeneratedCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The shop that sells headgear for medals.</summary>
public sealed class MedalShopDialogModel(ShopModel shopModel, int characterMasterId) : ShopDialogModelBase(shopModel, characterMasterId)
{
    public int Medal => ShopModel.Medal.Item;

    public MedalShopContentModel[] ContentModels { get; private set => SetProperty(ref field, value); } = [];

    protected override void List(IEnumerable<ShopMaster> entries) => ContentModels = CreateMedalShopContentModels(entries);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        ShopModel.Medal.Changed.Subscribe(_ => OnPropertyChanged(nameof(Medal))).AddTo(Disposables);
    }
}
