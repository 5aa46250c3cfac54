/*
 * Turns the master's ticket offers into rows once, at construction, and passes on the ticket
 * count, announcing its changes from the first attaching on.
 */
using GeneratedCommon.Common;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The offers of tickets for expeditions.</summary>
public sealed class TicketShopDialogModel(MasterRepository masters, ExpeditionModel expeditionModel) : DisposeOnDetachingBindableBase
{
    /// <summary>
    /// A missing list of offers counts as an empty one, so the dialog can read Length.
    /// </summary>
    public TicketShopContentModel[] ContentModels { get; } =
        [.. (masters.ExpeditionSettingMaster.ExpeditionTicketMasters ?? []).Select(static offer => new TicketShopContentModel(offer))];

    public int ExpeditionTicket => expeditionModel.ExpeditionTicket;

    /// <summary>Whoever has more tickets than this can buy none.</summary>
    public int ExpeditionTicketPurchaseUpperLimit => masters.ExpeditionSettingMaster.ExpeditionTicketPurchaseUpperLimit;

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        // ExpeditionTicket keeps no copy, so this notice tells bindings to read it again.
        expeditionModel.ExpeditionTicketChanged.Subscribe(_ => OnPropertyChanged(nameof(ExpeditionTicket))).AddTo(Disposables);
    }
}
