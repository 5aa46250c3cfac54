using GeneratedCommon.Common;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>All expeditions, and what the player has to spend on them.</summary>
public sealed class ExpeditionSelectionDialogModel(ExpeditionModel expeditionModel, MasterRepository masters) : DisposeOnDetachingBindableBase
{
    public ExpeditionSelectionContentModel[] ContentModels { get; } =
        [.. masters.Expeditions.Select(master => new ExpeditionSelectionContentModel(master, expeditionModel))];

    public int ExpeditionTicket => expeditionModel.ExpeditionTicket;

    /// <summary>How many more expeditions may end at once today.</summary>
    public int CompleteInstantlyRemainingCount => expeditionModel.GetCompleteInstantlyRemainingCount();

    public bool IsUnlocked(int expeditionMasterId) => expeditionModel.IsUnlocked(expeditionMasterId);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        expeditionModel.ExpeditionTicketChanged.Subscribe(_ => OnPropertyChanged(nameof(ExpeditionTicket))).AddTo(Disposables);
    }
}
