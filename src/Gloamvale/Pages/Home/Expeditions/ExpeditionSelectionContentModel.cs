using GeneratedCommon.Common;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An expedition in the list.</summary>
public sealed class ExpeditionSelectionContentModel(ExpeditionMaster master, ExpeditionModel expeditionModel) : DisposeOnDetachingBindableBase
{
    public ExpeditionMaster Master => master;

    public bool IsLocked => !expeditionModel.IsUnlocked(master.Id);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        expeditionModel.UnlockedChanged.Subscribe(_ => OnPropertyChanged(nameof(IsLocked))).AddTo(Disposables);
    }
}
