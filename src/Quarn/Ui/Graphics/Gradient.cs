namespace Quarn;

/// <summary>Two colours that run into each other over an element and multiply its own.</summary>
/// <param name="First">At the top, or on the left.</param>
/// <param name="Second">At the bottom, or on the right.</param>
/// <param name="Direction">Where it runs.</param>
public readonly record struct Gradient(Color First, Color Second, Axis Direction = Axis.Vertical);
