namespace InGame;

/// <summary>The way out of a dungeon's last floor.</summary>
public sealed class FieldStairs(SSStairs sprite) : IDisposable
{
    public bool Visible
    {
        get => sprite.Visible;
        set => sprite.Visible = value;
    }

    public void Dispose() => sprite.Dispose();
}
