namespace InGame;

/// <summary>What many rules ask about a character.</summary>
public static class CharacterQuestions
{
    extension(Utils)
    {
        /// <summary>Whether hardly anything hurts the character.</summary>
        public static bool IsMetalBody(CharacterBase? target) => target is Enemy { IsMetalSlime: true } or Enemy { IsMetalKingSlime: true };

        /// <summary>Whether the character stands on the part of the floor that the screen shows.</summary>
        public static bool InScreen(CharacterBase target, MainSystem sys) => target.Loc.ChebyshevDistance(sys.Player.Loc) < 5;
    }
}
