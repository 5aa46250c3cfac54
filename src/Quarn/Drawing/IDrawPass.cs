namespace Quarn;

/// <summary>A component that draws a whole picture of its own on top of those before it: a camera or an interface.</summary>
public interface IDrawPass
{
    /// <summary>Passes are drawn from the lowest order to the highest, equal ones in wake order.</summary>
    int DrawOrder { get; }

    void Draw(DrawList list);
}
