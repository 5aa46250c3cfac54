/*
 * Stores the answers to choices in two dictionaries keyed by section: one gathers every answer
 * ever given, the other holds just the latest. Select writes both, and the queries read one each.
 */
namespace Pelvane.Drama.Player;

/// <summary>Keeps answers in memory.</summary>
/// <param name="selected">Earlier answers, which somebody else may store. New ones are added to this very dictionary.</param>
public sealed class DefaultDramaSelectionStateHolder(Dictionary<int, HashSet<int>>? selected = null) : IDramaSelectionStateHolder
{
    private readonly Dictionary<int, HashSet<int>> _selected = selected ?? [];
    /// <summary>
    /// Starts empty even when earlier answers are passed in.
    /// </summary>
    private readonly Dictionary<int, int?> _lastSelected = [];

    public IReadOnlyDictionary<int, HashSet<int>> Selected => _selected;

    /// <summary>
    /// Null means either that nothing was selected here yet or that the last selection had no id.
    /// </summary>
    public int? GetLastSelectedId(int branchSectionId) => _lastSelected.GetValueOrDefault(branchSectionId);

    public bool IsSelected(int branchSectionId, int? branchId) =>
        branchId is { } id && _selected.TryGetValue(branchSectionId, out var answers) && answers.Contains(id);

    /// <summary>
    /// Select(3, 1), then Select(3, 2) leaves {1, 2} for section 3 and 2 as its last answer.
    /// Select(3, null) then only sets the last answer to null.
    /// </summary>
    public void Select(int branchSectionId, int? branchId)
    {
        _lastSelected[branchSectionId] = branchId;
        // TryAdd succeeds for the first answer of a section; otherwise the set exists already and
        // takes the id, where a repeated one changes nothing.
        if (branchId is { } id && !_selected.TryAdd(branchSectionId, [id]))
        {
            _selected[branchSectionId].Add(id);
        }
    }
}
