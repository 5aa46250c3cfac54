namespace InGame;

/// <summary>What many rules ask about a character.</summary>
public static class UtilsExtensions
{
    extension(Utils)
    {
        /// <summary>Whether hardly anything hurts the character.</summary>
        public static bool IsMetalBody(CharacterBase? target) => target is Enemy { IsMetalSlime: true } or Enemy { IsMetalKingSlime: true };

        /// <summary>Whether the character stands on the part of the floor that the screen shows.</summary>
        public static bool InScreen(CharacterBase target, MainSystem sys) => target.Loc.ChebyshevDistance(sys.Player.Loc) < 5;

        /// <summary>Lets a player face its attacker, unless it is busy with a monster ahead.</summary>
        public static void TurnAroundTargetIfNeeded(CharacterBase? target, CharacterBase actor, MainSystem sys)
        {
            if (target is Player { IsBlindness: false } && target != actor && !sys.ExistsEnemy(target.Front()))
            {
                target.TurnAround(actor);
            }
        }
    }
}
