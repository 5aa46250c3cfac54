namespace InGame;

/// <summary>Finds objects by their cell or by their room. No two of them may share a cell.</summary>
public readonly struct LocatableObjectFinder<T>
    where T : class, ILocatable
{
    private readonly Dictionary<Loc, T> _objectMap = [];
    private readonly Dictionary<int, List<T>> _roomObjects = [];

    public LocatableObjectFinder(IEnumerable<T> objects, Func<Loc, int?> findRoomId)
    {
        foreach (var item in objects)
        {
            foreach (var loc in item.GetLocs())
            {
                _objectMap.Add(loc, item);
            }

            if (findRoomId(item.Loc) is not { } roomId)
            {
                continue;
            }

            if (!_roomObjects.TryGetValue(roomId, out var roomObjects))
            {
                _roomObjects.Add(roomId, roomObjects = []);
            }

            roomObjects.Add(item);
        }
    }

    public T? Find(Loc loc) => _objectMap.GetValueOrDefault(loc);

    public IReadOnlyList<T> GetObjects(int roomId) => _roomObjects.TryGetValue(roomId, out var objects) ? objects : [];
}
