using InGame;

namespace Pelvane.Gloamvale.UI;

/// <summary>Lets the player turn a character by dragging sideways.</summary>
public sealed class TurnCharacter
{
    /// <summary>How far a drag goes for an eighth of a turn.</summary>
    private const int DragThreshold = 50;

    private readonly SSCharacter _character;
    private Dir _startDir;

    public TurnCharacter(SSCharacter character, QuarnObject go)
    {
        _character = character;
        QuarnUtils.AddDragEventTriger(go, _ => _startDir = Dir, Turn, null);
    }

    public Dir Dir { get; private set; } = Dir.S;

    public void ResetDir() => Dir = Dir.S;

    /// <summary>Turns the character by so many eighths from a direction.</summary>
    public void SetDir(Dir startDir, int p)
    {
        var dir = (Dir)((((int)startDir + p) % 8 + 8) % 8);
        if (dir != Dir)
        {
            Dir = dir;
            _character.PlayWalk(dir);
        }
    }

    private void Turn(PointerEvent e)
    {
        _character.DeactivateStatusIcon();
        SetDir(_startDir, (int)(e.Position.X - e.PressPosition.X) / DragThreshold);
    }
}
