/*
 * Selects a control's look; states that a painter doesn't test look like Idle.
 */
namespace Salon.Client.Art;

public enum ButtonState { Idle, Hovered, Pressed, Disabled, Offer }
