using System.Collections;

namespace InGame;

/// <summary>The player strikes at nobody, which may uncover a trap.</summary>
public static class ProcPlayerSwing
{
    public static IEnumerator Run(Player player, MainSystem sys) => throw new NotImplementedException();
}
