namespace InGame;

/// <summary>Who will stand where, as far as monsters have decided. It is emptied by a new stamp, not cell by cell.</summary>
public sealed class CharacterMap
{
    /// <summary>Floors are smaller.</summary>
    public const int Size = 128;

    private const int QuadCells = 4;

    private readonly int[,] _map = new int[Size, Size];
    private readonly CharacterBase?[,] _characterMap = new CharacterBase?[Size, Size];
    private int _uid;

    public void Reset() => _uid++;

    public void Occupy(Loc loc, CharacterBase character) => Set(loc, character.IsQuad, _uid, character);

    public void Move(Loc fm, Loc to, CharacterBase character)
    {
        Set(fm, character.IsQuad, 0, null);
        Occupy(to, character);
    }

    public bool IsOccupied(Loc loc) => _map[loc.Row, loc.Col] == _uid;

    /// <summary>Whether somebody will stand on any of the four cells with their north-west one here.</summary>
    public bool IsOccupiedQuadAny(Loc loc) => CountQuad(loc, null) < QuadCells;

    /// <summary>Whether a character will stand on all of them.</summary>
    public bool IsOccupiedQuad(Loc loc, CharacterBase character) => CountQuad(loc, character) == QuadCells;

    /// <summary>Null where nobody will stand.</summary>
    public CharacterBase? GetCharacter(Loc loc) => IsOccupied(loc) ? _characterMap[loc.Row, loc.Col] : null;

    /// <summary>Whether a large character finds room with its north-west cell here; it isn't in its own way.</summary>
    public bool CanOccupyQuad(Loc loc, CharacterBase character) => CountQuad(loc, null) + CountQuad(loc, character) == QuadCells;

    /// <summary>On how many of four cells a character will stand; for null, how many stay free.</summary>
    private int CountQuad(Loc loc, CharacterBase? character)
    {
        var count = 0;
        for (var i = 0; i < QuadCells; i++)
        {
            count += GetCharacter(new Loc(loc.Row + i / 2, loc.Col + i % 2)) == character ? 1 : 0;
        }

        return count;
    }

    private void Set(Loc loc, bool isQuad, int value, CharacterBase? character)
    {
        var size = isQuad ? 2 : 1;
        for (var row = loc.Row; row < loc.Row + size; row++)
        {
            for (var col = loc.Col; col < loc.Col + size; col++)
            {
                _map[row, col] = value;
                _characterMap[row, col] = character;
            }
        }
    }
}
