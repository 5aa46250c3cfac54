namespace InGame;

public static class Facing
{
    extension(Utils)
    {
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
