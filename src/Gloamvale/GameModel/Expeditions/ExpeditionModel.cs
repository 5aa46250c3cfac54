namespace Pelvane.Gloamvale;

/// <summary>Errands on which characters are sent, and what becomes available with the player's progress.</summary>
public sealed class ExpeditionModel : ChildModelBase
{
    /// <summary>Unlocks the dungeons, expeditions and characters whose conditions are now met.</summary>
    public void UpdateUnlockState()
    {
    }
}
