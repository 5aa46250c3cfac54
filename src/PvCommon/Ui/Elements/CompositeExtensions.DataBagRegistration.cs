namespace PvCommon.UI.Controls;

public static partial class CompositeExtensions
{
    /// <summary>Takes the value out of the bag again, unless another one has replaced it.</summary>
    public readonly struct DataBagRegistration(IComposite composite, string key, object? value) : IDisposable
    {
        public void Dispose()
        {
            if (composite is not null && composite.DataBag.TryGetValue(key, out var present) && ReferenceEquals(present, value))
            {
                composite.DataBag.Remove(key);
            }
        }
    }
}
