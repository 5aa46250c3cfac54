namespace Pelvane.Gloamvale;

/// <summary>The rules for one side of the game. They change the player's state by differences only.</summary>
public abstract class ChildModelBase
{
    public GameModel Parent { get; private set; } = null!;

    protected MasterRepository Masters => Parent.Masters;

    protected SyncRepository Repository => Parent.Repository;

    /// <summary>Brings the children to life once every one of them can reach its siblings.</summary>
    internal static void Initialize(GameModel parent, IReadOnlyList<ChildModelBase> children)
    {
        foreach (var child in children)
        {
            child.Parent = parent;
        }

        foreach (var child in children)
        {
            child.Initialize();
        }
    }

    protected virtual void Initialize()
    {
    }
}
