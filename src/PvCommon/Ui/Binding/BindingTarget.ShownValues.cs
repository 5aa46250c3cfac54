using Quarn;

namespace PvCommon.UI.Controls;

public partial class BindingTarget
{
    private readonly List<Action<bool>> _shownValues = [];

    /// <summary>
    /// Shows a value of the data context: now, and again whenever a change of the data context changed the value. Call it once,
    /// usually in the constructor.
    /// </summary>
    /// <param name="read">Reads the value; called only while there is a data context.</param>
    /// <param name="show">Shows it.</param>
    protected void Show<T>(Func<T> read, Action<T> show)
    {
        T? shown = default;
        Action<bool> update = isNew =>
        {
            var value = read();
            if (isNew || !EqualityComparer<T>.Default.Equals(value, shown))
            {
                shown = value;
                show(value);
            }
        };
        _shownValues.Add(update);
        if (DataContext is not null)
        {
            update(true);
        }
    }

    /// <inheritdoc cref="Show{T}(Func{T}, Action{T})"/>
    protected void Show(Func<string?> read, Text text) => Show(read, content => text.Content = content ?? "");

    private void UpdateShownValues(bool isNew)
    {
        if (DataContext is not null)
        {
            foreach (var update in _shownValues)
            {
                update(isNew);
            }
        }
    }
}
