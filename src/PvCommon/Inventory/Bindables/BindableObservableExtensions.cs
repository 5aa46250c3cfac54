/*
 * Builds subscriptions and value streams from objects that announce property changes. The
 * AsObservable overloads differ in how they match a change (free predicate, argument object or
 * property name) and in whether the selector gets the sender; all of them end in the first one,
 * which creates the BindableObservable.
 */
using System.ComponentModel;

namespace GeneratedCommon.Data;

public static class BindableObservableExtensions
{
    /// <summary>
    /// The result holds the same source and delegate, which is what lets its Dispose remove this
    /// handler.
    /// </summary>
    public static PropertyChangedSubscription Subscribe(this INotifyPropertyChanged source, PropertyChangedEventHandler handler)
    {
        source.PropertyChanged += handler;
        return new PropertyChangedSubscription(source, handler);
    }

    extension<TBindable>(TBindable source)
        where TBindable : INotifyPropertyChanged
    {
        // The cast holds because BindableObservable hands the selector the very source it is given
        // here.
        public BindableObservable<TValue> AsObservable<TValue>(BindableObservablePredicate predicate, Func<TBindable, object?, TValue> selector) =>
            new(source, predicate, (bindable, sender) => selector((TBindable)bindable, sender));

        public BindableObservable<TValue> AsObservable<TValue>(Func<PropertyChangedEventArgs, bool> predicate, Func<TBindable, TValue> selector) =>
            source.AsObservable((_, e) => predicate(e), (bindable, _) => selector(bindable));

        /// <summary>Follows the changes that are announced with this very argument object.</summary>
        public BindableObservable<TValue> AsObservable<TValue>(PropertyChangedEventArgs property, Func<TBindable, object?, TValue> selector) =>
            source.AsObservable((_, e) => e == property, selector);

        /// <summary>Follows the changes that are announced with this very argument object.</summary>
        public BindableObservable<TValue> AsObservable<TValue>(PropertyChangedEventArgs property, Func<TBindable, TValue> selector) =>
            source.AsObservable(e => e == property, selector);

        // Compares the name's text, so it also matches when each change brings a new argument
        // object, as SetProperty with a name does. A change announced with a null name matches
        // only a null propertyName.
        public BindableObservable<TValue> AsObservable<TValue>(string? propertyName, Func<TBindable, object?, TValue> selector) =>
            source.AsObservable((_, e) => e.PropertyName == propertyName, selector);

        public BindableObservable<TValue> AsObservable<TValue>(string? propertyName, Func<TBindable, TValue> selector) =>
            source.AsObservable(e => e.PropertyName == propertyName, selector);
    }
}
