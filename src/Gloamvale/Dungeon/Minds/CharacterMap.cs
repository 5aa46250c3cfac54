namespace InGame;

/// <summary>Who will stand where, as far as monsters have decided. It is emptied by a new stamp, not cell by cell.</summary>
public sealed class CharacterMap
{
    /// <summary>Floors are smaller.</summary>
    public const int Size = 128;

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

    /// <summary>Null where nobody will stand.</summary>
    public CharacterBase? GetCharacter(Loc loc) => IsOccupied(loc) ? _characterMap[loc.Row, loc.Col] : null;

    /// <summary>Whether a large character finds room with its north-west cell here; it isn't in its own way.</summary>
    public bool CanOccupyQuad(Loc loc, CharacterBase character)
    {
        for (var i = 0; i < 4; i++)
        {
            if (GetCharacter(new Loc(loc.Row + i / 2, loc.Col + i % 2)) is { } other && other != character)
            {
                return false;
            }
        }

        return true;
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
