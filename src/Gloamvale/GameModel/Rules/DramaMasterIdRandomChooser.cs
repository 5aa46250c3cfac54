namespace Pelvane.Gloamvale;

/// <summary>Gives every scene once, in any order, before one comes again.</summary>
internal sealed class DramaMasterIdRandomChooser(DramaMaster? master)
{
    private readonly int[] _dramaIds = [.. (master?.Dramas ?? []).Select(drama => drama.Id)];
    private int _index;

    /// <summary>The next scene; null when there are none.</summary>
    public int? Next()
    {
        if (_dramaIds.Length == 0)
        {
            return null;
        }

        if (_index == 0)
        {
            CosmeticRandom.Shared.Shuffle(_dramaIds);
        }

        var id = _dramaIds[_index];
        _index = (_index + 1) % _dramaIds.Length;
        return id;
    }
}
