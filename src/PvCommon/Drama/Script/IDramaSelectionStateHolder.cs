namespace Pelvane.Drama;

/// <summary>Remembers the reader's answers beyond one play. A branch section is a choice, a branch one of its answers.</summary>
public interface IDramaSelectionStateHolder
{
    /// <summary>For each choice, every answer that was ever given.</summary>
    IReadOnlyDictionary<int, HashSet<int>> Selected { get; }

    int? GetLastSelectedId(int branchSectionId);

    bool IsSelected(int branchSectionId, int? branchId);

    void Select(int branchSectionId, int? branchId);
}
