/*
 * Turns the tips into rows once, at construction, and finds a clicked one by id.
 */
namespace Pelvane.Gloamvale.Development;

public sealed class DebugTipsTestDialogModel(MasterRepository masters)
{
    public DebugContentModel[] ContentModels { get; } = [.. masters.Tipss.Select(static tips => DebugContentModel.Numbered(tips.Id, tips.Title, tips))];

    public TipsMaster? GetTipsMaster(int id) => masters.GetTips(id);
}
